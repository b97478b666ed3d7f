namespace Game.GuildWar.LeaguePages;

/// <summary>The ways into the guild's base and onto the battleground, above a leaderboard.</summary>
public class GuildWarPageView : Component
{
    public const string OTA_TEX_BASE_ENTRANCE_PREVIEW_NAME = "GuildWarBaseEntrancePreview";
    public const string OTA_TEX_BATTLE_GROUND_ENTRANCE_PREVIEW_NAME = "GuildwarBattleGroundEntrancePreview";

    public ViewObject InfoRoot = null!;
    public GuildWarInfoSlider InfoSliderPrefab = null!;
    public OTA_Texture BasePreview = null!;
    public OTA_Texture BattleGroundPreview = null!;

    public GuildWarInfoSlider? InfoSlider { get; private set; }

    public void SetContent(GuildWarEntrancePageVO? page)
    {
        if (page == null)
            return;
        InfoSlider ??= InfoSliderPrefab.Copy(InfoRoot);
        BasePreview.SetMiscRes(OTA_TEX_BASE_ENTRANCE_PREVIEW_NAME);
        BattleGroundPreview.SetMiscRes(OTA_TEX_BATTLE_GROUND_ENTRANCE_PREVIEW_NAME);
    }

    private void OnBaseEntranceClick() => ProxyManager.GetProxy<GvGProxy>()?.EnterGvGBase();

    private void OnBattleGroundEntranceClick()
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_gvgbattleground_enter");
        ProxyManager.GetProxy<GvGProxy>()?.GetBattleGroundData(1);
    }
}
