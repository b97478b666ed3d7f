namespace Game.Home.Tutorial;

/// <summary>What other screens ask about the tutorial. To make it do something, turn to <see cref="FTEProxy"/>.</summary>
public static class TutorialState
{
    /// <summary>New players are taught. Otherwise they begin at home, and their first stage counts as over.</summary>
    public static bool IsEnabled => FTEProxy.enableFTE;

    /// <summary>The player has a clan and has been welcomed at home; until then screens hold back whatever would distract.</summary>
    public static bool IsFirstStageOver => FTEProxy.IsStageComplete(0);

    /// <summary>The first stage is over and no other of the first hundred.</summary>
    public static bool IsOnlyFirstStageOver => FTEProxy.currFteFlag == 1;

    /// <summary>Maud has led the new player all the way to their party.</summary>
    public static bool AreFirstLessonsOver => IsOver(Lesson.Party);

    /// <summary>A lesson has begun and isn't over. Between two of its steps nothing of it may be on screen.</summary>
    public static bool IsRunning => FTEProxy.IsInFTEStage();

    /// <summary>A step of a lesson is on screen, so pop-ups and offers have to wait.</summary>
    public static bool IsOnScreen => FTEMediator.bIsInFTEScreen;

    /// <summary>The guide's words can be read.</summary>
    public static bool IsGuideSpeaking => FTEContextView.IsFTEHelpMsgShow;

    /// <summary>The running lesson answers in the server's place. Its answers hold for the lesson only.</summary>
    public static bool AnswersForServer => DServerConnection.enableFTEServer;

    public static bool IsOver(Lesson lesson) => FTEProxy.IsStageComplete((int)lesson);

    /// <summary>A step of this lesson is on screen.</summary>
    public static bool IsShowing(Lesson lesson) => IsOnScreen && FTEProxy.curStageID == Utils.IntToString((int)lesson);
}
