namespace Engine.Tests.Tweens;

public sealed class ClipPlayerTests : WorldTest
{
    private readonly ViewObject lid;
    private readonly Chest chest;
    private readonly ClipPlayer player;

    public ClipPlayerTests()
    {
        Root.SetParent(World.Root);
        lid = new ViewObject("Lid", new ViewObject("Box", Root));
        lid.Add<Patch>();
        chest = Root.Add<Chest>();
        player = Root.Add<ClipPlayer>();
        player.Clips.Add(new Clip
        {
            Name = "Open",
            Length = 0.2f,
            Tracks =
            [
                Track("Box/Lid", "LocalPosition.Y", "0:0 0.2:6"),
                Track("Box/Lid", "LocalScale.XY", "0:1 0.2:4"),
                Track("Box/Lid", "Color.A", "0:0 0.1:1"),
                Track("Box/Lid", "Active", "0:0 0.1:1 0.2:0"),
                Track("", "Chest.Glow", "0:0 0.2:12"),
            ],
            Events =
            [
                new ClipEvent { At = 0, Method = "OnSound", Argument = "creak" },
                new ClipEvent { At = 0.1f, Method = "OnTurn", Argument = "2.5" },
                new ClipEvent { Method = "OnEnd" },
            ],
        });
        player.Clips.Add(new Clip { Name = "Idle", Length = 0.1f, Loops = true, Events = [new ClipEvent { Method = "OnLap" }] });
    }

    [Fact]
    public void AClipDrivesFieldsAndCallsMethods()
    {
        player.Play();
        Assert.False(lid.Active);
        Frames(2);
        Assert.Equal(2, lid.LocalPosition.Y, 0.001f);
        Assert.Equal(2, lid.LocalScale.X, 0.001f);
        Assert.Equal(1, lid.LocalScale.Z);
        Assert.Equal(2 / 3f, lid.Get<Patch>()!.Color.A, 0.001f);
        Assert.False(lid.Active);
        Frames(2);
        Assert.Equal(8, chest.Glow, 0.001f);
        Assert.True(lid.Active);
        Assert.True(player.IsPlaying("Open"));
        Frames(5);
        Assert.Equal(6, lid.LocalPosition.Y);
        Assert.False(lid.Active);
        Assert.Equal(["creak", "turn 2.5", "end"], chest.Heard);
        Assert.False(player.IsPlaying());
    }

    [Fact]
    public void BackwardItEndsAtItsStart()
    {
        player.PlayBackward("Open");
        Assert.Equal(6, lid.LocalPosition.Y);
        // Held beyond its end it starts back later.
        player.Time = 0.3f;
        Frames(3);
        Assert.Equal(6, lid.LocalPosition.Y, 0.001f);
        Frames(3);
        Assert.Equal(3, lid.LocalPosition.Y, 0.001f);
        Frames(3);
        Assert.Equal(0, lid.LocalPosition.Y);
        Assert.Equal(["end"], chest.Heard);
    }

    [Fact]
    public void TheEndOfAMissingClipIsCalledAfterTheCallThatPlaysIt()
    {
        player.EndMethod = "OnEnd";
        player.Play("Close");
        Assert.Empty(chest.Heard);
        Frames(2);
        Assert.Equal(["end"], chest.Heard);

        player.Play("Close", endMethod: "OnLap");
        Frames(2);
        Assert.Equal(["end", "lap"], chest.Heard);

        // The clip's own event is the same end.
        player.Play("Open");
        Frames(10);
        Assert.Equal(["end", "lap", "creak", "turn 2.5", "end"], chest.Heard);
    }

    [Fact]
    public void OneRunEndsAlsoWhileHiddenButLoopsRest()
    {
        player.Play("Open");
        Root.Active = false;
        Frames(10);
        Assert.Equal("end", chest.Heard[^1]);

        chest.Heard.Clear();
        player.Play("Idle");
        Frames(6);
        Assert.Empty(chest.Heard);
        Root.Active = true;
        Frames(7);
        Assert.Equal(["lap", "lap"], chest.Heard);
    }

    [Fact]
    public void SpeedsStopAndRewind()
    {
        player.SetSpeed(2);
        player.SetSpeed(0.5f, "Open");
        player.Play("Open", speed: 2);
        Frames(2);
        Assert.Equal(4, lid.LocalPosition.Y, 0.001f);
        player.Stop();
        player.Rewind();
        Frames(5);
        Assert.Equal(0, lid.LocalPosition.Y);
        Assert.DoesNotContain("end", chest.Heard);
    }

    [Fact]
    public void TheEndMayPlayTheClipAgain()
    {
        chest.Again = player;
        player.Play("Open");
        Frames(6);
        Assert.True(player.IsPlaying());
        Frames(10);
        Assert.Equal(2, chest.Heard.Count(call => call == "end"));
        Assert.False(player.IsPlaying());
    }

    [Fact]
    public void FailingCallsAndUnknownNamesDontKeepAClipFromItsEnd()
    {
        var clip = player.Clips[0];
        clip.Tracks.Add(Track("Box/Nobody", "Active", "0:0"));
        clip.Tracks.Add(Track("", "Broken", "0:0"));
        clip.Events.Insert(0, new ClipEvent { At = 0.1f, Method = "Fail" });
        clip.Events.Insert(0, new ClipEvent { At = 0.1f, Method = "NoSuchMethod" });
        player.Play("Open");
        Frames(6);
        Assert.Equal("end", chest.Heard[^1]);
        Assert.Equal(3, Errors.Count);
        Errors.Clear();
    }

    [Fact]
    public void AnAnimatorFollowsItsFlagsAndEnds()
    {
        Root.Active = false;
        var animator = new ViewObject("Card", Root).Add<StateAnimator>();
        animator.Entry = "Appear";
        animator.Clips =
        [
            new Clip { Name = "Rest", Length = 0.1f, Loops = true },
            new Clip { Name = "Appear", Length = 0.1f, Next = "Rest", Events = [new ClipEvent { Method = "OnEnd" }] },
            new Clip { Name = "Spin", Length = 0.1f, When = "showNext", Next = "Rest", Events = [new ClipEvent { Method = "OnLap" }] },
        ];
        for (int i = 0; i < 2; i++)
        {
            chest.Heard.Clear();
            Root.Active = true;
            Assert.Equal("Appear", animator.CurrentClip);
            Frames(4);
            Assert.Equal("Rest", animator.CurrentClip);
            animator.SetFlag("showNext", true);
            animator.SetFlag("showNext", true);
            Assert.Equal("Spin", animator.CurrentClip);
            Frames(4);
            Assert.Equal("Rest", animator.CurrentClip);
            animator.SetFlag("showNext", false);
            Assert.Equal("Rest", animator.CurrentClip);
            Assert.Equal(["end", "lap"], chest.Heard);
            Root.Active = false;
        }

        // A state chosen while hidden is the one that appears.
        animator.Play("Rest");
        Root.Active = true;
        Assert.Equal("Rest", animator.CurrentClip);
    }

    private static ClipTrack Track(string path, string field, string keys)
    {
        Assert.True(Curve.TryParse(keys, out var curve));
        return new ClipTrack { Path = path, Field = field, Keys = curve };
    }

    public sealed class Chest : Component
    {
        public readonly List<string> Heard = [];
        public int Glow;
        public ClipPlayer? Again;

        public float Broken
        {
            get => 0;
            set => throw new InvalidOperationException("broken");
        }

        public void OnSound(string name) => Heard.Add(name);

        public void OnTurn(float speed) => Heard.Add(FormattableString.Invariant($"turn {speed}"));

        public void OnLap() => Heard.Add("lap");

        public void OnEnd()
        {
            Heard.Add("end");
            Again?.Play("Open");
            Again = null;
        }

        public void Fail() => throw new InvalidOperationException("broken");
    }
}
