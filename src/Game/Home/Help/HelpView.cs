namespace Game.Home.Help;

/// <summary>The help screen: topics in groups on one side, the chosen one on the other.</summary>
[StartupView(56, ApplicationFacade.MODULE_HELP)]
public sealed class HelpView : Component
{
    private const int FirstTopic = 1;
    private const float FirstButton = -15;
    private const float ButtonStep = 80;

    private static readonly Vector3 LabelPlace = new(90, 0, 0);

    public HelpButton button_template = null!;
    public HelpLabel label_template = null!;

    /// <summary>A group of topics.</summary>
    public HelpViewItem helpItem_template = null!;

    public DScrollList sideList = null!;
    public Label title = null!;
    public Label body = null!;
    public ScrollPanel bodyPanel = null!;

    private readonly List<HelpButton> buttons = [];
    private Dictionary<string, List<GDS_HelpItem>>? help;

    /// <summary>Lists the topics, once, and shows the first.</summary>
    public void SetContent()
    {
        if (help != null)
            return;
        sideList.RemoveAll();
        help = GDSProxy.Instance.gdsVO?.help;
        if (help == null)
            return;

        foreach ((string group, var topics) in help)
            sideList.AddItem(MakeGroup(group, topics));
        sideList.ResetPosition();
        HelpProxy.callSendNotification(ApplicationFacade.MODULE_HELP_UPDATE, FirstTopic);
    }

    public void UpdateContent(int id)
    {
        if (help?.Values.SelectMany(topics => topics).LastOrDefault(topic => topic.buttonId == id) is not { } shown)
        {
            Log.Info("update(int id) can't find GDS.");
            return;
        }

        title.Text = DataStr.getString(shown.title ?? "");
        body.Text = DataStr.getString(shown.content ?? "");
        bodyPanel.ResetPosition();
        foreach (var button in buttons)
            button.MarkAsSelected(id);
    }

    public void OnHomeClick() => HelpProxy.callSendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private static bool IsListed(GDS_HelpItem topic) => topic.buttonId switch
    {
        HelpButton.Feedback => false,
        HelpButton.HelpCentre => HelpCentre.IsOpen,
        _ => true,
    };

    private ViewObject MakeGroup(string name, IEnumerable<GDS_HelpItem> topics)
    {
        var group = helpItem_template.Copy(Object).Object;
        label_template.Copy(group, LabelPlace).name.Text = DataStr.getString(name);
        var place = new Vector3(0, FirstButton, 0);
        foreach (var topic in topics.Where(IsListed))
        {
            var button = button_template.Copy(group, place);
            button.SetContent(topic);
            buttons.Add(button);
            place.Y -= ButtonStep;
        }

        return group;
    }
}
