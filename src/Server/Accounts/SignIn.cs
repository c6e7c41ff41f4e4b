namespace Lumaren.Server.Accounts;

/// <summary>How it went when somebody gave a name and a password.</summary>
/// <param name="Result">Whether both fit.</param>
/// <param name="Id">The name as the server knows it.</param>
/// <param name="Token">Proves later that the password was right.</param>
internal sealed record SignIn(SignInResult Result, string Id = "", string Token = "");
