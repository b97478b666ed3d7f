namespace Game.Home.Tutorial;

/// <summary>Tells new players why they are here, page by page, and leads them to the choice of a clan.</summary>
[StartupMediator(25, ApplicationFacade.MODULE_STORY_BOARD)]
public sealed class StoryBoardMediator : ModuleMediator
{
    private const int Narrator = 8;

    private static readonly (string Picture, string Text)[] storyData =
    [
        ("FTE/Storyboard_3", "faction1.story1"),
        ("FTE/Storyboard_1", "faction1.story2"),
        ("FTE/Storyboard_2", "faction1.story3"),
    ];

    private readonly StoryBoardView view;
    private int currStory;

    public StoryBoardMediator(StoryBoardView view) : base("StoryBoardMediator", view)
    {
        this.view = view;
        view.nextHandler = OnNextStory;
    }

    /// <summary>A line of the story's narrator.</summary>
    public static TalkVO LineOf(string text) => new()
    {
        stringId = text,
        who = new TalkHeadIcon { type = "card", imgID = Narrator, id = Narrator },
    };

    public override string GetModuleName() => ApplicationFacade.MODULE_STORY_BOARD;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.HideSideBar();
        SoundHelper.StopBG();
    }

    [Hears(ApplicationFacade.MODULE_STORY_BOARD)]
    private void ShowPage(int page)
    {
        if (page < 0 || page >= storyData.Length)
            return;
        Push();
        currStory = page;
        (string picture, string text) = storyData[page];
        view.SetContent(page, text, withAnim: page == 0);
        MainContainer.SetBackground(picture);
        ProxyManager.GetProxy<FTEProxy>()?.SendBiStepLog("0", Utils.IntToString(page * 10 + 10));
    }

    private void OnNextStory(ViewObject clicked)
    {
        if (!view.dialog.msgContent.IsFinished)
        {
            view.dialog.msgContent.Finish();
            return;
        }

        int next = currStory + 1;
        if (next >= storyData.Length)
        {
            SendNotification(ApplicationFacade.MODULE_FACTION);
            return;
        }

        Pop();
        SendNotification(ApplicationFacade.MODULE_STORY_BOARD, next);
    }
}
