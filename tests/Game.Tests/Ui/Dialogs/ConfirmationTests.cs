using Game.Tests.App;

namespace Game.Tests.Ui.Dialogs;

public sealed class ConfirmationTests : MainSceneTest
{
    private readonly List<string> answers = [];

    private static ConfirmDialogView Dialog => (ConfirmDialogView)MainContainer.GetViewByName(ApplicationFacade.MODULE_CONFIRM_DIALOG)!;

    private static bool IsDark => Dialog.mask.Object.Shown || Container.screenMask!.Object.Active;

    private ConfirmationVO Ask(string name, int buttons = ConfirmationVO.BUTTON_OK_CANCEL) =>
        new(name, "", buttons, yes => answers.Add($"{name} {yes}"));

    [Theory]
    [InlineData("answer")]
    [InlineData("hide")]
    [InlineData("replace")]
    public void ATimeOutNeverAnswersALaterQuestion(string end)
    {
        Ask("first").SetTimeOut(1000).ShowConfirmView();
        Game.Step(0.5f);
        if (end == "answer")
            Game.Tap("Cancel");
        else if (end == "hide")
            Send(ApplicationFacade.HIDE_CONFIRMATION);
        answers.Clear();

        Ask("purchase").ShowConfirmView();
        Game.Step(2);

        Assert.Empty(answers);
        Assert.Contains("purchase", Game.Texts);
    }

    [Theory]
    [InlineData(ConfirmationVO.BUTTON_OK_CANCEL, "question False")]
    [InlineData(ConfirmationVO.BUTTON_CANCEL, "question False")]
    [InlineData(ConfirmationVO.BUTTON_OK, "question True")]
    [InlineData(ConfirmationVO.BUTTON_NONE, "question True")]
    public void ATimeOutAnswersItsOwnQuestion(int buttons, string answer)
    {
        Ask("question", buttons).SetTimeOut(1000).ShowConfirmView();
        Game.Step(0.9f);
        Assert.Empty(answers);
        Game.Step(0.2f);

        Assert.Equal([answer], answers);
        Assert.False(Dialog.Object.Active);
        Assert.False(IsDark);

        // A press that comes a moment too late hits nothing.
        Assert.False(Container.rootCamera.TakesTouches);
        Game.Step(0.5f);
        Assert.True(Container.rootCamera.TakesTouches);
    }

    [Theory]
    [InlineData("OK", "callback True, ok, sender True")]
    [InlineData("Cancel", "callback False, sender False, cancel")]
    public void AnAnswerRunsItsCallbacksInOrderThoughOneAsksAgain(string button, string order)
    {
        var question = Ask("callback")
            .SetOkClickHandler(() => answers.Add("ok"))
            .SetCancelClickHandler(() => answers.Add("cancel"))
            .SetConfirmCallBack((_, yes) => answers.Add($"sender {yes}"));
        question.confirmCallBack += _ => Ask("next").ShowConfirmView();
        question.ShowConfirmView();
        Game.Tap(button);

        Assert.Equal(order, string.Join(", ", answers));
        Assert.Contains("next", Game.Texts);
        Assert.True(IsDark);
    }

    [Theory]
    [InlineData(ConfirmationVO.BUTTON_OK_CANCEL, "question False")]
    [InlineData(ConfirmationVO.BUTTON_OK, "question True")]
    public void TheBackKeyAnswersTheOpenQuestion(int buttons, string answer)
    {
        Ask("question", buttons).ShowConfirmView();
        Game.Key(Key.Escape);

        Assert.Equal([answer], answers);
        Assert.False(Dialog.Object.Active);
    }

    [Fact]
    public void AReplacedQuestionLeavesNothingBehind()
    {
        Ask("first").ShowConfirmView();
        var second = Ask("second");
        second.IgnoreMask = true;
        second.ShowConfirmView();
        Game.Tap("OK");

        Assert.Equal(["second True"], answers);
        Assert.False(IsDark);
    }

    [Fact]
    public void AQuestionLeavesTheMaskToTheDialogBehindIt()
    {
        MainContainer.ShowScreenMask(true);
        Ask("question").ShowConfirmView();
        Game.Tap("OK");

        Assert.True(Container.screenMask!.Object.Active);
    }

    [Fact]
    public void WhatLiesBehindAMessageWaitsForItThoughItStaysBright()
    {
        var window = new ViewObject("Window", Container.RootPanel.Object)
        {
            LocalPosition = new(Screen.Width / 2f, -Screen.Height / 2f, -410),
        }.Add<TouchBox>();
        window.Size = new(Screen.Width, Screen.Height, 0);
        Assert.True(Game.CanTouch(window.Object));

        var message = Ask("No such hero", ConfirmationVO.BUTTON_OK);
        message.IgnoreMask = true;
        message.ShowConfirmView();
        Game.Step();

        Assert.False(Game.CanTouch(window.Object));
        Assert.False(IsDark);
    }

    [Fact]
    public void AListenerHearsOnlyTheShowingThatItWasAddedTo()
    {
        var message = ConfirmationExtension.SimpleConfirmation.SetInnerString("No such friend");
        message.ShowConfirmView();
        Send(ApplicationFacade.LISTENER_CONFIRMATION, new ConfirmCallback(yes => answers.Add($"heard {yes}")));
        Game.Tap("OK");
        message.ShowConfirmView();
        Game.Tap("OK");

        Assert.Equal(["heard True"], answers);
    }

    [Fact]
    public void TheLargeFrameIsTakenBackAndLongTextsBeginAtTheirStart()
    {
        string text = string.Join("\n", Enumerable.Range(1, 60).Select(line => $"line {line}"));
        Ask("small").ShowConfirmView();
        Game.Step();
        string before = Layout();

        var large = Ask(text);
        large.frameType = 1;
        large.ShowConfirmView();
        Game.Step();
        Assert.NotEqual(before, Layout());
        AssertBeginsAtTop();

        Ask("small").ShowConfirmView();
        Game.Step();
        Assert.Equal(before, Layout());

        Ask(text).ShowConfirmView();
        Game.Step();
        AssertBeginsAtTop();
    }

    [Fact]
    public void TheWishNotToBeAskedIsToldOnceAndStartsAnew()
    {
        var question = Ask("spend?").SetShowToggle(true)
            .SetConfirmCallBack((view, _) => answers.Add($"ticked {((ConfirmDialogView)view).IsToggleChecked}"));
        question.ShowConfirmView();
        Game.Tap("ToggleButton_Circle");
        Game.Tap("OK");
        question.ShowConfirmView();
        Game.Tap("OK");

        Assert.Equal(["spend? True", "ticked True", "spend? True", "ticked False"], answers);
    }

    [Fact]
    public void AWarningStandsOverAConfirmationAndLeavesItAlone()
    {
        Ask("question").ShowConfirmView();
        Send(ApplicationFacade.SHOW_WARNING, Ask("warning", ConfirmationVO.BUTTON_OK).SetOkClickHandler(() => answers.Add("never")));
        Game.Step();
        Assert.False(Game.CanTouch(Dialog.buttonOk.Object));
        Game.Key(Key.Escape);

        Assert.Equal(["warning True"], answers);
        Assert.Contains("question", Game.Texts);
        Assert.True(IsDark);
    }

    [Fact]
    public void ATipFadesAfterItsOwnTime()
    {
        Send(ApplicationFacade.SHOW_COMMON_INFO, new CommonInfoTipVO("long", 3, -600));
        Game.Step(2.8f);
        Assert.Contains("long", Game.Texts);

        Send(ApplicationFacade.SHOW_COMMON_INFO, new CommonInfoTipVO("usual", 0, -600));
        Game.Step(2.5f);
        Assert.DoesNotContain("usual", Game.Texts);
    }

    [Theory]
    [InlineData("buttonOk", "True Owls of the")]
    [InlineData("buttonCancel", "False ")]
    public void ALineOfTextIsAskedFor(string button, string answer)
    {
        Send(ApplicationFacade.MODULE_SINGLE_INPUT, new SingleInputVO("Your guild's name?", "Owls", 11, (ok, text) => answers.Add($"{ok} {text}")));
        Game.Tap("inputBox");
        Game.Type(" of the north");
        Game.Tap(button);

        Assert.Equal([answer], answers);
        Assert.DoesNotContain("Your guild's name?", Game.Texts);
        Assert.False(IsDark);
    }

    [Fact]
    public void ACountDownCallsBackOnceUnlessItIsStopped()
    {
        Send(ApplicationConstants.COUNT_DOWN_SHOW, new CountDownVO(2, () => answers.Add("over")));
        Game.Step(1.5f);
        Assert.Contains("1", Game.Texts);
        Game.Step(2);
        Assert.Equal(["over"], answers);

        Send(ApplicationConstants.COUNT_DOWN_SHOW, new CountDownVO(1, () => answers.Add("stopped")));
        Game.Step(1);
        Send(ApplicationConstants.COUNT_DOWN_STOP);
        Game.Step(3);
        Assert.Equal(["over"], answers);
    }

    private static string Layout() => string.Join(" ", Dialog.buttonOk.LocalPosition, Dialog.buttonCancel.LocalPosition,
        Dialog.bottomTips.LocalPosition, Dialog.desc.LineWidth, Dialog.DraggablePanel.ClipSize, Dialog.DragCollider.Size);

    private static void AssertBeginsAtTop() =>
        Assert.Equal(Dialog.DraggablePanel.ClipBox.Top, Bounds.Of(Dialog.DraggablePanel.Object).Top, 1f);
}
