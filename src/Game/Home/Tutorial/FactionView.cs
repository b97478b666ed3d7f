namespace Game.Home.Tutorial;

/// <summary>Two doors: the clans that a player can join.</summary>
[StartupView(35, ApplicationFacade.MODULE_FACTION)]
public sealed class FactionView : Component
{
    /// <summary>One for each clan, in the order of their numbers.</summary>
    public List<ViewObject> factionList = [];
    public List<Label> facrionName = [];
    public List<Picture> factionTexture = [];
    public FTEDialogView dialogPrefab = null!;
    public ViewObject dialogRoot = null!;

    [SetByCode] public FTEDialogView dialog = null!;

    /// <summary>Gets the number of the clan that was touched.</summary>
    [SetByCode] public Action<int>? factionClickHandler;

    public void SetContent(string text) => dialog.SetContent(StoryBoardMediator.LineOf(text), withAnim: false, nextArrow: false);

    protected override void Created()
    {
        dialog = dialogPrefab.Copy(dialogRoot);
        for (int i = 0; i < factionList.Count; i++)
        {
            int clan = i + 1;
            TouchEvents.Of(factionList[i]).Click = _ => factionClickHandler?.Invoke(clan);
        }
    }

    protected override void Enabled()
    {
        for (int i = 0; i < factionTexture.Count; i++)
        {
            facrionName[i].Text = StringCommon.GetFactionNameByID(i + 1);
            string clan = Utils.IntToString(i + 1);
            Utils.SetFixedTexture(factionTexture[i], TextureManager.Instance.GetCampTextureByID(clan), topLeft: false, makePixelPerfect: false);
        }
    }

    protected override void Disabled() => factionTexture.ForEach(static picture => picture.Texture?.Unload());

    private void OnClick() => dialog.msgContent.Finish();
}
