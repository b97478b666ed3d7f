namespace Game.GuildWar.Classes;

/// <summary>The four classes side by side, with a light on the chosen one.</summary>
[StartupView(116, ApplicationFacade.MODULE_SWITCH_CLASS, KeepsDepth = true)]
public sealed class SwitchClassView : Component
{
    public const string ACTION_CLOSE = "action_close";
    public const string ACTION_SELECT = "action_select";
    public const string ACTION_CONFIRM = "action_confirm";

    public ViewObject selectHighlight = null!;

    /// <summary>By class id, from 1.</summary>
    public List<ViewObject> objClasses = [];

    public List<Label> names = [];

    [SetByCode] public IActionHandler? actionHandler;

    public void SetContent(int preClass)
    {
        foreach ((int place, var choice) in objClasses.Index())
        {
            choice.GetInChildren<OTA_Texture>()?.SetMiscRes(ClassesMediator.GetBigClassSpriteName(place + 1));
            names[place].Text = ClassesMediator.GetClassName(place + 1);
            if (place + 1 == preClass)
                selectHighlight.Position = choice.Position;
        }
    }

    protected override void Created() => objClasses.ForEach(choice => TouchEvents.Of(choice).Click = OnButtonClassClick);

    private void OnButtonCloseClick() => Tell(ACTION_CLOSE);

    private void OnButtonConfirmClick() => Tell(ACTION_CONFIRM);

    private void OnButtonClassClick(ViewObject choice)
    {
        selectHighlight.Position = choice.Position;
        Tell(ACTION_SELECT, objClasses.IndexOf(choice) + 1);
    }

    private void Tell(string action, object? data = null)
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        actionHandler?.handleAction(action, data);
    }
}
