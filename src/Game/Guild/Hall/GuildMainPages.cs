namespace Game.Guild.Hall;

/// <summary>The hall's main page: the guild's two wars to choose from, and the slides beside them.</summary>
public sealed class GuildMainPages : BaseMainPageView
{
    private const int BattlegroundTab = 0;

    public GuildTabManager tabs = null!;
    public GuildNewMain battleground = null!;
    public GuildMainPageView league = null!;
    public GuildSlides slides = null!;

    public override void SetContent(GuildVO guild)
    {
        battleground.SetContent(guild);
        league.SetContent(guild);
        slides.SetContent(guild);
    }

    public void ShowBattleground()
    {
        tabs.Reset();
        battleground.OnTabActivated(GuildNewMain.TAB_War);
    }

    protected override void Created() => tabs.Switched += index =>
    {
        battleground.SetActive(index == BattlegroundTab);
        league.SetActive(index != BattlegroundTab);
    };

    private void OnButtonShopClick()
    {
        ShopView.openIdx = ShopIndex.Guild;
        CommonProxyProvider.ItemProxy?.GetShopList();
    }
}
