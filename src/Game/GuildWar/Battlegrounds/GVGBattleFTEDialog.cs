namespace Game.GuildWar.Battlegrounds;

/// <summary>The drill's two pages: which class has the edge on which, and the choice of one.</summary>
public sealed class GVGBattleFTEDialog : Component
{
    public ViewObject classVSNode = null!;

    // By class id.
    public OTA_Texture[] classBigImages = [];
    public OTA_Texture[] classVsImages = [];
    public Color[] arrowColors = [];

    public ViewObject panelClass = null!;
    public MainClassItem[] classList = [];
    public OTA_Texture classSelectImage = null!;

    protected override void Enabled()
    {
        (classVSNode.Active, panelClass.Active) = (true, false);
        foreach ((int i, var picture) in classBigImages.Index())
        {
            picture.SetMiscRes(ClassesMediator.GetBigClassSpriteName(i + 1), poolID: AssetPoolId.GVG_OTHERS);
            classVsImages[i].SetMiscRes("guild_class_arrow", poolID: AssetPoolId.GVG_OTHERS);
            classVsImages[i].texture!.Color = arrowColors[i];
        }
    }

    private void OnNextStep()
    {
        (classVSNode.Active, panelClass.Active) = (false, true);
        classSelectImage.SetMiscRes("guild_class_selected", poolID: AssetPoolId.GVG_OTHERS);
        foreach ((int place, var item) in classList.Index())
        {
            item.SetClass(place);
            item.clickAction = OnClassClick;
        }
    }

    private void OnClassClick(int place)
    {
        SetActive(false);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_GVGBATTLE_SELECTCLASS, place);
    }
}
