namespace Lumaren.Server.Accounts;

internal enum SignInResult
{
    Right,
    Wrong,

    /// <summary>Nobody has this name yet.</summary>
    Unknown,

    /// <summary>There were too many wrong passwords; this one was not even looked at.</summary>
    TooOften,
}
