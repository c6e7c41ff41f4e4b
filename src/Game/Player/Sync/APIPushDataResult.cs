namespace Lumaren.Game;

/// <summary>What the server says to a push.</summary>
public sealed class APIPushDataResult : APIResultBase
{
    /// <summary>1: another device was faster, and only the player can say whose progress counts.</summary>
    public int showChoicePopup => Number("show_choice_popup");

    /// <summary>The server has more than this device, which has nothing new to say.</summary>
    public bool isNewerThere => msg == "newer";

    public string allDatas => Text("all_data");

    public string lastTimeSync => Text("last_time_sync");

    /// <summary>The copy that this answer speaks of.</summary>
    public string revision => Text("revision");

    /// <summary>Without a copy nothing was kept.</summary>
    public override bool IsSucessRequest() => base.IsSucessRequest() && revision.Length > 0;
}
