namespace Game.Home.Tutorial;

/// <summary>The button that leads on from the tutorial's card.</summary>
public sealed class FTECardRewardIntroViewTrigger : Component
{
    public FTECardRewardIntroView ParentView = null!;

    public void OnSingleClick()
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.FTE_COMMAND_MSG, "fte_command_chrome");
        ParentView.Release();
    }
}
