using System.Numerics;

namespace Engine.Tests.Input;

public sealed class PointerTests : StageTest
{
    [Fact]
    public void TheNearestIsTouchedThenTheHighestDepthThenTheLatest()
    {
        var below = Box("below", 0, 0, 100, 100);
        var above = Box("above", 0, 0, 100, 100);
        Assert.Same(above, Hit(0, 0));

        below.Get<Widget>()!.Depth = 1;
        Assert.Same(below, Hit(0, 0));

        above.LocalPosition = above.LocalPosition with { Z = -1 };
        Assert.Same(above, Hit(0, 0));
        Assert.Same(below, Pointer.HitTest(new Vector2(640, 360), above));

        below.Get<TouchBox>()!.Center = new Vector3(0, 0, -2);
        Assert.Same(below, Hit(0, 0));
        Assert.Null(Hit(51, 0));
    }

    [Fact]
    public void AContainerComesBehindWhatStandsInIt()
    {
        var container = new ViewObject("container", Root);
        container.Add<TouchBox>();
        var first = Box("first", -50, 0, 100, 100, container, depth: 2);
        Box("second", 50, 0, 100, 100, container, depth: 5).Get<TouchBox>()!.On = false;

        Assert.Same(first, Hit(-50, 0));
        Assert.Same(container, Hit(50, 0));
    }

    [Fact]
    public void WhatPanelsClipAwayCantBeTouched()
    {
        var outer = Window("outer", Root, new(0, 0), new(100, 100));
        var inner = Window("inner", outer.Object, new(0, 0), new(200, 50));
        var wide = Box("wide", 0, 0, 400, 400, inner.Object);

        Assert.Same(wide, Hit(49, 24));
        Assert.Null(Hit(51, 0));
        Assert.Null(Hit(0, 26));

        outer.Object.Active = false;
        Assert.Null(Hit(0, 0));
    }

    [Fact]
    public void WhatWaitsBesideTheScreenCantBeTouchedThroughABar()
    {
        var menu = Box("menu", 640, 0, 100, 100);

        Assert.Same(menu, Hit(639, 0));
        Assert.Null(Hit(641, 0));
    }

    [Fact]
    public void AClickNeedsTheReleaseOverTheSameObject()
    {
        var button = Box("button", 0, 0, 100, 100);
        var other = Box("other", 200, 0, 100, 100);

        Press(0, 0);
        Drag(30, 5);
        Release();
        Assert.Equal("press drag(30,5) release select click", Heard(button));

        Press(0, 0);
        Drag(200, 0);
        Release();
        Assert.Equal("press drag(200,0) release", Heard(button));
        Assert.Equal("", Heard(other));
        Assert.Same(other, Pointer.LastHit);

        Press(0, 0);
        Pointer.ClickNeedsStillness = true;
        Drag(11, 0);
        Drag(-11, 0);
        Release();
        Assert.Equal("press drag(11,0) drag(-11,0) release", Heard(button));

        Tap(200, 0);
        Assert.Equal("deselect", Heard(button));
    }

    [Fact]
    public void AShortTapBetweenTwoFramesIsNotMissed()
    {
        var button = Box("button", 0, 0, 100, 100);
        for (int i = 0; i < 2; i++)
        {
            Pointer.Feed(new Vector2(640, 360), true);
            Pointer.Feed(new Vector2(640, 360), false);
        }

        Frames();
        Assert.Equal("press release select click press release click double", Heard(button));
    }

    [Fact]
    public void ASecondClickReachesNothingThatThePlayerHasNotSeen()
    {
        Display.HasWindow = true;
        var question = Box("question", 0, 0, 100, 100);
        var other = Box("other", 100, 0, 100, 100);
        question.Active = other.Active = false;
        var button = Box("button", 0, 0, 100, 100, depth: -1);
        TouchEvents.Of(button).Click = _ => question.Active = other.Active = true;

        Tap(0, 0);
        Tap(5, 0);
        Assert.Equal("", Heard(question));
        Assert.EndsWith("question", Pointer.IgnoredPress);
        Tap(100, 0);
        Assert.Equal("", Pointer.IgnoredPress);
        Assert.Equal("press release select click", Heard(other));

        question.Active = false;
        Tap(0, 0);
        Frames(32);
        // The next question comes in the same dialog.
        TouchEvents.Of(question).Click = _ =>
        {
            question.Active = false;
            question.Active = true;
        };
        Tap(0, 0);
        Tap(0, 0);
        Assert.Equal("press release select click", Heard(question));
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    [InlineData(20, 1)]
    public void AButtonIsClickedFastUnlessItsClickHasAskedTheServer(int framesOfWaiting, int clicks)
    {
        int heard = 0;
        ShowButton(() => heard++);
        Tap(0, 0);
        Wait(framesOfWaiting > 0);
        Frames(framesOfWaiting);
        Wait(false);
        Tap(0, 0);
        Assert.Equal(clicks, heard);
    }

    [Theory]
    [InlineData(3, 5, 1)]
    [InlineData(15, 14, 1)]
    [InlineData(15, 21, 2)]
    public void WhoTapsWhileAnAnswerIsAwaitedIsHeardAfterARest(int framesBetween, int framesOfRest, int clicks)
    {
        int heard = 0;
        ShowButton(() => heard++);
        Tap(0, 0);
        Wait(true);
        TapOn(60 / framesBetween, framesBetween);
        Wait(false);
        // The answer alone doesn't stop a hand.
        TapOn(5, framesBetween);
        Assert.Equal(1, heard);

        Frames(framesOfRest);
        Tap(0, 0);
        Assert.Equal(clicks, heard);
    }

    [Theory]
    [InlineData(2, 60, 0)]
    [InlineData(9, 60, 0)]
    [InlineData(16, 60, 0)]
    [InlineData(22, 1, 1)]
    public void WhoTapsOnReachesNothingNewWithoutAPause(int framesBetween, int clicks, int expected)
    {
        int answers = 0;
        var question = Box("question", 0, 0, 100, 100, depth: 1);
        question.Active = false;
        TouchEvents.Of(question).Click = _ =>
        {
            answers++;
            question.Active = false;
        };
        ShowButton(() => question.Active = answers == 0);
        Tap(0, 0);
        TapOn(clicks, framesBetween);
        Assert.Equal(expected, answers);
    }

    [Theory]
    [InlineData(12, "")]
    [InlineData(22, "press release select click")]
    public void WhatHasComeBesideTheClickedButtonWantsALookToo(int framesOfLook, string expected)
    {
        var price = Box("price", 25, 0, 20, 20, depth: 1);
        price.Active = false;
        ShowButton(() => price.Active = true);
        Tap(0, 0);
        Frames(framesOfLook);
        Tap(25, 0);
        Assert.Equal(expected, Heard(price));
    }

    [Theory]
    [InlineData("Bea", 0, 10, "Bea")]
    [InlineData("Bea", 0, 22, "Bea Cid")]
    [InlineData("Bea", -1, 10, "Bea")]
    [InlineData("Bea", -1, 22, "Bea Dan")]
    [InlineData("Bea", 1, 1, "Bea Ann")]
    [InlineData("Bea", -1, 10, "Bea", true)]
    [InlineData("Bea", 1, 1, "Bea Ann", true)]
    [InlineData("Bea", -1, 1, "Bea Dan", false, true)]
    public void WhoTapsOnInAListThatClosesUpHasSeenWhoIsThereNow(
        string first, int rowsUp, int framesOfLook, string expected, bool isFilledAnew = false, bool leadsOn = false)
    {
        const int height = 50;
        Display.HasWindow = true;
        var list = new ViewObject("list", Root).Add<ScrollPanel>().Object;
        List<string> names = ["Ann", "Bea", "Cid", "Dan"];
        var dismissed = new List<string>();
        var rows = new List<ViewObject>();
        rows.AddRange(names.Select(MakeRow));
        Place();

        float y = rows[names.IndexOf(first)].LocalPosition.Y;
        Tap(0, y);
        Frames(framesOfLook);
        Tap(0, y + rowsUp * height);
        Assert.Equal(expected, string.Join(' ', dismissed));

        ViewObject MakeRow(string name)
        {
            var row = new ViewObject("row", list);
            new ViewObject("number", row).Add<Label>();
            new ViewObject("name", row).Add<Label>().Text = name;
            var button = Box("dismiss", 0, 0, height, height, row);
            button.Get<TouchBox>()!.LeadsOn = leadsOn;
            TouchEvents.Of(button).Click = _ => Dismiss(name);
            return row;
        }

        void Dismiss(string name)
        {
            dismissed.Add(name);
            int index = names.IndexOf(name);
            names.RemoveAt(index);
            rows[index].DestroyNow();
            rows.RemoveAt(index);
            if (isFilledAnew)
            {
                rows.ForEach(static row => row.DestroyNow());
                rows = [.. names.Select(MakeRow)];
            }

            Place();
        }

        void Place()
        {
            foreach ((int index, var row) in rows.Index())
            {
                row.LocalPosition = new(0, -index * height, 0);
                row.Find("number")!.Get<Label>()!.Text = $"{index + 1}";
            }
        }
    }

    [Fact]
    public void WhoWorksThroughAListAtASteadyPaceGetsOn()
    {
        Display.HasWindow = true;
        var list = new ViewObject("list", Root).Add<ScrollPanel>().Object;
        int left = 6;
        for (int i = 0; i < left; i++)
        {
            var row = new ViewObject("row", list) { LocalPosition = new(0, -i * 50, 0) };
            new ViewObject("name", row).Add<Label>().Text = "Row " + (char)('A' + i);
            var button = Box("dismiss", 0, 0, 50, 50, row);
            new ViewObject("caption", button).Add<Label>().Text = "Dismiss";
            TouchEvents.Of(button).Click = _ => Dismiss(row);
        }

        for (int tap = 0; tap < 6; tap++)
        {
            Tap(0, 0);
            Frames(14);
        }

        Assert.Equal(3, left);

        void Dismiss(ViewObject row)
        {
            left--;
            row.DestroyNow();
            foreach (var other in list.Children)
                other.LocalPosition += new Vector3(0, 50, 0);
        }
    }

    [Fact]
    public void AfterAPauseAPressIsHeardWithinASecond()
    {
        int answers = 0;
        var question = Box("question", 0, 0, 100, 100, depth: 1);
        question.Active = false;
        TouchEvents.Of(question).Click = _ => answers++;
        ShowButton(() => { });
        Tap(0, 0);
        TapOn(10, 5);
        Frames(20);
        question.Active = true;
        TapOn(3, 5);
        Assert.Equal(0, answers);
        TapOn(1, 5);
        Assert.Equal(1, answers);
    }

    [Fact]
    public void WhatIsTooNewForAClickCanBeDragged()
    {
        var list = Box("list", 0, 0, 300, 300, depth: 1);
        list.Active = false;
        ShowButton(() => list.Active = true);
        Tap(0, 0);

        Press(0, 0);
        Drag(8, 0);
        Assert.Equal("", Heard(list));
        Drag(30, 0);
        Drag(5, 0);
        Release();
        Assert.Equal("press drag(38,0) drag(5,0) release", Heard(list));
    }

    [Theory]
    [InlineData("Buy 30", "Buy 30", 1)]
    [InlineData("Buy 30", "Buy 80", 0)]
    public void AnAnswerThatChangesTheWordsOfAButtonMakesItNew(string before, string after, int clicks)
    {
        int heard = 0;
        ShowButton(() => heard++);
        var price = new ViewObject("price", Root.Find("button")).Add<Label>();
        price.Text = before;
        Tap(0, 0);
        Wait(true);
        price.Text = after;
        Wait(false);
        Frames(12);
        heard = 0;
        Tap(0, 0);
        Assert.Equal(clicks, heard);
    }

    [Theory]
    [InlineData("30", true, 1)]
    [InlineData("80", true, 0)]
    [InlineData("80", false, 1)]
    public void AfterAPaymentTheWordsAroundAButtonCountToo(string newPrice, bool hasPaid, int clicks)
    {
        int heard = 0;
        ShowButton(() => heard++);
        new ViewObject("caption", Root.Find("button")).Add<Label>().Text = "Build";
        var price = new ViewObject("price", Root).Add<Label>();
        price.Text = "30";
        Tap(0, 0);
        if (hasPaid)
            Pointer.NotePayment();
        price.Text = newPrice;
        Frames(12);
        heard = 0;
        Tap(0, 0);
        Assert.Equal(clicks, heard);
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(3, 4)]
    [InlineData(8, 7)]
    public void WhatLeadsOnWantsAGlanceAtEachPage(int framesBetween, int pages)
    {
        int turned = 0;
        ShowButton(() => turned++);
        Root.Find("button")!.Get<TouchBox>()!.LeadsOn = true;
        Frames(8);
        Tap(0, 0);
        TapOn(6, framesBetween);
        Assert.Equal(pages, turned);
    }

    [Fact]
    public void APressedObjectGetsItsReleaseWhateverHappens()
    {
        var button = Box("button", 0, 0, 100, 100);

        Press(0, 0);
        button.Active = false;
        Drag(5, 0);
        Release();
        Assert.Equal("press drag(5,0) release", Heard(button));

        button.Active = true;
        Press(0, 0);
        Camera.TakesTouches = false;
        Release();
        Assert.Equal("press release", Heard(button));
        Tap(0, 0);
        Assert.Equal("", Heard(button));

        Camera.TakesTouches = true;
        Press(0, 0);
        Pointer.DropAll();
        Drag(5, 0);
        Release();
        Assert.Equal("press release", Heard(button));

        Press(0, 0);
        button.Destroy();
        Release();
        Assert.Null(Pointer.Pressed);
    }

    [Fact]
    public void AButtonThatShrinksUnderTheFingerIsStillClicked()
    {
        var button = Box("button", 0, 0, 100, 100);
        button.Add<PressScale>();

        Press(49, 0);
        Frames(5);
        Assert.Equal(94, button.LocalScale.X, 0.01f);
        Release();
        Assert.Equal("press release select click", Heard(button));

        Frames(10);
        Assert.Equal(new Vector3(100, 100, 1), button.LocalScale);
    }

    [Fact]
    public void AButtonThatIsHiddenByItsClickComesBackAtItsSize()
    {
        var button = Box("button", 0, 0, 100, 100);
        button.Add<PressScale>();

        Press(0, 0);
        Frames(5);
        Release();
        button.Active = false;
        button.Active = true;

        Assert.Equal(new Vector3(100, 100, 1), button.LocalScale);
    }

    [Fact]
    public void TheBackKeyObeysTheTouchLock()
    {
        Keys.Press(Key.Escape);
        Assert.False(Keys.IsBackPressed);
        Frames();
        Assert.True(Keys.IsBackPressed);
        Frames();
        Assert.False(Keys.IsBackPressed);

        Camera.TakesTouches = false;
        Keys.Press(Key.Escape);
        Frames();
        Assert.False(Keys.IsBackPressed);
    }

    [Fact]
    public void BoxesOverlapAlsoWhenOneIsDragged()
    {
        var card = Box("card", 0, 0, 100, 100).Get<TouchBox>()!;
        var slot = Box("slot", 250, 0, 100, 100).Get<TouchBox>()!;

        Assert.False(card.Overlaps(slot));
        Assert.True(card.Overlaps(slot, new Vector2(150.01f, 100)));
        Assert.False(card.Overlaps(slot, new Vector2(149, 0)));
    }

    [Fact]
    public void SlotsHearWhatIsCarriedOverThemUntilTheDropIsDone()
    {
        var card = Box("card", 0, 0, 100, 100);
        var left = Box("left", -200, 0, 100, 100).Add<Slot>();
        var right = Box("right", 200, 0, 100, 100).Add<Slot>();
        Box("content", 200, 0, 100, 100, z: -1);

        Press(0, 0);
        var copy = Box("copy", 0, 0, 800, 800, z: -5);
        Pointer.Carried = copy;
        Drag(-200, 0);
        Assert.Same(copy, left.Carried);
        Drag(400, 0);
        Assert.Equal((null, copy), (left.Carried, right.Carried));

        // The last way and the release may come in one frame, and the drop looks for the mark after it ended the drag.
        Pointer.Feed(new Vector2(440, 360), true);
        Pointer.Feed(new Vector2(440, 360), false);
        Frames();
        copy.DestroyNow();
        Assert.Equal((copy, null), (left.Carried, right.Carried));
        Assert.Equal("press drag(-200,0) drag(400,0) drag(-400,0) release", Heard(card));

        Frames();
        Assert.Null(left.Carried);
        Assert.Null(Pointer.Carried);
    }

    [Fact]
    public void ThePointerIsFoundOnTurnedAndScaledPlanes()
    {
        var plane = new ViewObject("plane", Root) { LocalPosition = new(100, 0, 0), LocalScale = new(2, 2, 1), LocalAngles = new(0, 0, 90) };
        Press(100, 50);
        Assert.True(Vector3.Distance(new Vector3(25, 0, 0), Pointer.OnPlaneOf(plane)) < 0.01f);

        plane.LocalScale = new Vector3(0, 0, 0);
        Assert.Equal(Vector3.Zero, Pointer.OnPlaneOf(plane));
    }

    [Fact]
    public void EventHandlersAreReplacedOrAdded()
    {
        var button = Box("button", 0, 0, 100, 100);
        var heard = new List<string>();
        var events = TouchEvents.Of(button);
        events.Click = _ => heard.Add("first");
        events.Click = _ => heard.Add("second");
        events.Clicked += _ => heard.Add("added");
        ButtonMessage.Bind(button, Root, "Open");
        Root.Add<Opener>().Heard = heard;

        Tap(0, 0);
        Assert.Equal(["second", "added", "open button"], heard);
    }

    private void TapOn(int times, int framesBetween)
    {
        for (int i = 0; i < times; i++)
        {
            Frames(framesBetween);
            Tap(0, 0);
        }
    }

    private void ShowButton(Action click)
    {
        Display.HasWindow = true;
        TouchEvents.Of(Box("button", 0, 0, 100, 100)).Click = _ => click();
    }

    private void Wait(bool isWaiting) => (Pointer.AwaitsAnswer, Camera.TakesTouches) = (isWaiting, !isWaiting);

    private static ViewObject? Hit(float x, float y) => Pointer.HitTest(new Vector2(640 + x, 360 + y));

    private static Panel Window(string name, ViewObject parent, Vector2 center, Vector2 size)
    {
        var panel = new ViewObject(name, parent).Add<Panel>();
        panel.Clip = ClipKind.Hard;
        panel.ClipCenter = center;
        panel.ClipSize = size;
        return panel;
    }

    public sealed class Slot : Component
    {
        public ViewObject? Carried;

        private void OnCarry(ViewObject? thing) => Carried = thing;
    }

    public sealed class Opener : Component
    {
        public List<string> Heard = [];

        private void Open(ViewObject button) => Heard.Add($"open {button.Name}");
    }
}
