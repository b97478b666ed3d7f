namespace Game.Events.Zodiacs;

/// <summary>One star: the card that sleeps in it, and around it the cards that wake it.</summary>
[StartupView(136, ApplicationFacade.MODULE_ZODIAC_SEAL)]
public sealed class ZodiacSealView : Component
{
    public Label title = null!;
    public Label hint = null!;
    public SealNode seal = null!;
    public SealNode[] deseals = [];
    public ViewObject objChallenge = null!;
    public ZodiacSealDetail sealDetail = null!;

    private ZodiacSealVO? mData;

    private static GDSProxy Tables => GDSProxy.Instance;

    public void SetContent(ZodiacSealVO star)
    {
        mData = star;
        title.Text = DataStr.getString("constellation.name." + Utils.IntToString(star.id));
        hint.Text = DataStr.getString("constellation.hint." + Utils.IntToString((int)star.status));
        if (Tables.gds_GetDeckItemVO(star.seal) is { } sleeper)
        {
            seal.card.TouchToOpenCardProfile = true;
            seal.Show(sleeper, isLit: star.status != ZodiacSealStatus.Seal);
            objChallenge.Active = star.status == ZodiacSealStatus.Unseal;
        }

        // The view serves all stars, so a slot that this one doesn't need would still show a card of the one before.
        foreach ((int i, var slot) in deseals.Index())
        {
            if (star.desealer.ElementAtOrDefault(i) is not { } wanted || Tables.gds_GetDeckItemVO(wanted.id) is not { } card)
            {
                slot.SetActive(false);
                continue;
            }

            card.level = card.maxLevel;
            slot.Show(Tables._Update_HP_ATK(card), isLit: wanted.got != 0);
        }
    }

    protected override void FirstShown()
    {
        foreach (var slot in deseals)
            slot.card.clickHandler += OnClickDesealCard;
    }

    private void OnClickDesealCard(object? sender, SimpleEventArgs click)
    {
        if (click.data is not DeckItemVO tapped)
            return;

        var forms = new List<DeckItemVO>();
        for (var form = Tables.gds_GetCard(tapped.baseId); form != null; form = Tables.gds_GetCard(form.nextEvolve))
            forms.Add(form.ToDeckItemVO());
        if (forms.Count > 0)
            sealDetail.SetContent(forms);
    }

    private void OnClickChallenge() => ProxyManager.GetProxy<ZodiacProxy>()?.GetVSInfo(mData);

    private void OnClickHomeBtn() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
}
