namespace Game.Home.Tutorial;

/// <summary>Lets a new player choose a clan; the description of the clan follows, and there they confirm it.</summary>
[StartupMediator(23, ApplicationFacade.MODULE_FACTION)]
public sealed class FactionMediator : ModuleMediator
{
    private const int FirstLevelExperience = 100;
    private const int EvolveLevels = 4;

    /// <summary>The card that stands for each clan.</summary>
    private static readonly Dictionary<int, int> factionCardID = new() { [ClanType.VALMOOR] = 85, [ClanType.ZIDAR] = 63 };

    private readonly FactionView view;

    public FactionMediator(FactionView view) : base("FactionMediator", view)
    {
        this.view = view;
        view.factionClickHandler = FactionSelect;
    }

    public override string GetModuleName() => ApplicationFacade.MODULE_FACTION;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetDefaultBackGround();
        MainContainer.HideSideBar();
    }

    [Hears(ApplicationFacade.MODULE_FACTION)]
    private void Open()
    {
        Push();
        view.SetContent("faction.chooseFactionDesc");
        FetchCards();
        ProxyManager.GetProxy<FTEProxy>()?.SendBiStepLog("0", "40");
    }

    /// <summary>The cards behind the doors are on their way while the player still reads.</summary>
    private static void FetchCards()
    {
        foreach (var card in factionCardID.Values.Select(id => GDSProxy.Instance.GetCardDeckItemVO(id)).OfType<DeckItemVO>())
        {
            string art = Utils.IntToString(card.imgID);
            int version = GDSProxy.Instance.GetOTAResVersion(art, OTAResType.Card);
            AssetPool.Instance.GetAsset(OTA_Texture.GetCardResURL(art, Card.CardSizeT.SIZE_360_540), version, (Action<Texture?>?)null);
        }
    }

    private void FactionSelect(int clan)
    {
        FTEProxy.factionID = clan;
        if (PlayerInfoProxy.GetPlayerInfo() is { } player)
            player.clan = clan;
        if (GDSProxy.Instance.GetCardDeckItemVO(factionCardID[clan]) is not { } card)
        {
            Log.Error($"Clan {clan} has no card to show");
            return;
        }

        card.EXP = FirstLevelExperience;
        card.evolveLevel = 1;
        card.maxEvolveLevel = EvolveLevels;
        SendNotification(ApplicationFacade.MODULE_FACTION_DESC, card);
    }
}
