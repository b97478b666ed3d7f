namespace Game.Events.Zodiacs;

/// <summary>The map of one constellation; the side bar leads to the others.</summary>
[StartupMediator(144, ApplicationFacade.MODULE_ZODIAC)]
public sealed class ZodiacMediator(ZodiacView mInnerView) : GameModuleMediator("ZodiacMediator", mInnerView)
{
    public const string Background = "zodiac_bg";

    private const string Menu = "zodiac";
    private const int FirstPlaceOfBack = 3;

    private ZodiacsVO mInnerData = new();
    private ZodiacInfo mCurZodiac = new();

    public override string GetModuleName() => ApplicationFacade.MODULE_ZODIAC;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.SetOTABackground(Background);
        ShowCurrent();
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC)]
    private void Open(ZodiacsVO sky)
    {
        if (sky.zod is not [var first, ..])
            return;
        (mInnerData, mCurZodiac) = (sky, first);
        Push();
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC_SWITCH)]
    private void Switch(string place)
    {
        if (Utils.NumberOf(place) is not { } index || mInnerData.zod.ElementAtOrDefault(index) is not { } chosen)
            return;
        mCurZodiac = chosen;
        ShowCurrent();
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC_SEAL_DONE)]
    private void OpenStar(ZodiacSealVO seal)
    {
        if (seal.id == mCurZodiac.id)
            mCurZodiac.star.FirstOrDefault(star => star.id == seal.star)?.status = ZodiacSealStatus.Done;
    }

    [Hears(ApplicationFacade.MODULE_ZODIAC_SEAL_REQ)]
    private void LoadStar(int star) =>
        ProxyManager.GetProxy<ZodiacProxy>()?.RequestZodiacSeal(Utils.IntToString(mCurZodiac.id), Utils.IntToString(star));

    private static ToolBarItemVO ButtonFor(string id, int index, int position) => new()
    {
        context = "constellation.name." + id,
        iconSprite = "zodiac_menu_" + id,
        iconPosition = "1,2,0",
        iconScale = "124,85,1",
        moduleName = ApplicationFacade.MODULE_ZODIAC_SWITCH,
        moduleParam = Utils.IntToString(index),
        position = position,
        tag = "zodiac_" + id,
    };

    private void ShowCurrent()
    {
        mInnerView.SetContent(mCurZodiac);
        UpdateSideToolBar();
    }

    private void UpdateSideToolBar()
    {
        var buttons = new List<ToolBarItemVO>();
        foreach ((int index, var sign) in mInnerData.zod.Take(mInnerView.GraphCount).Index())
        {
            if (sign != mCurZodiac)
                buttons.Add(ButtonFor(Utils.IntToString(sign.id), index, buttons.Count));
        }

        buttons.Add(new ToolBarItemVO
        {
            context = "sidebar.common.back",
            iconSprite = "common_sprite_back",
            moduleName = ApplicationFacade.MODULE_POP_STACK,
            position = Math.Max(buttons.Count, FirstPlaceOfBack),
            isEscapeResponse = true,
        });
        ProxyManager.GetProxy<MenuProxy>()?.GetMenu(Menu).menu = buttons;
        ToolBarPanelHelper.SetToolBarPanel(Menu);
    }
}
