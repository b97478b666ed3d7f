namespace Game.Home.Help;

/// <summary>A topic on the help screen.</summary>
public sealed class HelpButton : Component
{
    /// <summary>Opens the help centre on the web.</summary>
    public const int HelpCentre = 99;

    /// <summary>Reserved for a page that the game doesn't have.</summary>
    public const int Feedback = 100;

    public PictureButton btn = null!;
    public Label name = null!;

    private int id;

    public void SetContent(GDS_HelpItem topic)
    {
        id = topic.buttonId;
        name.Text = DataStr.getString(topic.button ?? "");
    }

    /// <summary>The button of the shown topic looks pressed.</summary>
    public void MarkAsSelected(int shownTopic) => btn.isEnabled = id != shownTopic;

    public void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        if (id == HelpCentre)
            Help.HelpCentre.Open();
        else
            HelpProxy.callSendNotification(ApplicationFacade.MODULE_HELP_UPDATE, id);
    }
}
