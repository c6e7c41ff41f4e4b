namespace Lumaren.Game;

// The screens of teams.
public sealed partial class UIController
{
    /// <summary>Opens all that has to do with teams, on the page that fits the player.</summary>
    public void InitSocial(Action? closed = null) => OpenPopupWindows("Prefabs/UI/Social/UISocial", onHideCallBack: closed);

    public void InitUIChooseLogo(Action<int> chosen) =>
        Open<ChooseLogoController>("Prefabs/UI/Social/UIChooseLogo", popup => popup.Chosen = chosen);

    public void InitUIEditTeam() => OpenPopupWindows("Prefabs/UI/Social/UIEditTeam");

    public void InitUIFindTeam() => OpenPopupWindows("Prefabs/UI/Social/UIFindTeam");

    /// <summary>Asks before something is done to a team.</summary>
    /// <param name="text">The term of the question.</param>
    /// <param name="type">What a yes does.</param>
    /// <param name="member">Whom it is about, if not the player.</param>
    public void InitNoticeSocial(string text, TypeNotice type, MemberData? member = null) =>
        Open<NoticeSocial>("Prefabs/UI/Social/NoticeSocial", popup => popup.SetUI(text, type, member?.id ?? 0, member?.name ?? ""));

    public void InitHandOverPopup(MemberData member) =>
        Open<NoticeSocial>("Prefabs/UI/Social/HandOverPopup", popup => popup.SetUI("Social/Assign_target", TypeNotice.HandOver, member.id, member.name));

    public void InitAboutTeam(TeamData team, List<MemberData> members) =>
        Open<AboutTeamController>("Prefabs/UI/Social/AboutTeam", popup => popup.SetData(team, members));

    public void InitInfoMyTeam(TeamData team) => Open<InfoMyTeam>("Prefabs/UI/Social/infoMyteam", popup => popup.SetUITeam(team));

    public void InitSticker() => OpenPopupWindows("Prefabs/UI/Social/UIStickers");

    /// <param name="end">When the player may ask for coins again.</param>
    public void InitUISpeedUp(DateTime end) => Open<UISpeedUp>("Prefabs/UI/Social/UISpeedUp", popup => popup.SetUI(end));

    /// <param name="team">The team in which the player was found; nothing on boards.</param>
    public void InitUIMemberAbout(TeamData? team, MemberData member) =>
        Open<MemberAbout>("Prefabs/UI/Social/MemberAbout", popup => popup.SetUI(team, member));
}
