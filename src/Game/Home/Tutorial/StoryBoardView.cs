namespace Game.Home.Tutorial;

/// <summary>A page of the opening story: a scroll over a picture. A touch anywhere leads on.</summary>
[StartupView(37, ApplicationFacade.MODULE_STORY_BOARD)]
public sealed class StoryBoardView : Component
{
    public FTEDialogView dialogPrefab = null!;
    public ViewObject dialogRoot = null!;

    /// <summary>What moves in the picture, page by page.</summary>
    public List<ViewObject> scenes = [];

    [SetByCode] public FTEDialogView dialog = null!;
    [SetByCode] public Action<ViewObject>? nextHandler;

    public void SetContent(int page, string text, bool withAnim)
    {
        for (int i = 0; i < scenes.Count; i++)
            scenes[i].Active = i == page;
        dialog.SetContent(StoryBoardMediator.LineOf(text), withAnim, nextArrow: true);
    }

    protected override void Created()
    {
        dialog = dialogPrefab.Copy(dialogRoot);
        // On a wide screen the picture behind them is larger.
        scenes.ForEach(static scene => scene.LocalScale = Vector3.One * MathF.Max(1, (float)Screen.Width / Screen.UsualWidth));
    }

    private void OnClick() => nextHandler?.Invoke(Object);
}
