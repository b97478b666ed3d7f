using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Text;

public sealed class TextFieldTests : TextTest
{
    private readonly TextField field;

    public TextFieldTests()
    {
        var place = new ViewObject("Field", Root);
        MakeLabel("", place).LineWidth = 200;
        place.Add<TouchBox>().Size = new Vector3(400, 100, 0);
        field = place.Add<TextField>();
    }

    /// <summary>
    /// A key is a character: see <see cref="KeyOf"/>. "#" types "one two"; "s" holds Shift for the next key, "w" Control.
    /// In the end "|" is typed to show the caret.
    /// </summary>
    [Theory]
    [InlineData("#", "one two|")]
    [InlineData("#<<-", "one |wo")]
    [InlineData("#w<", "one |two")]
    [InlineData("#w<w<w>", "one |two")]
    [InlineData("#w-", "one |")]
    [InlineData("#[+", "|ne two")]
    [InlineData("#sw<x", "one |")]
    [InlineData("#sw<x[p", "two|one ")]
    [InlineData("#sw<c]p", "one twotwo|")]
    [InlineData("#a-", "|")]
    [InlineData("#s[#", "one two|")]
    [InlineData("#a<", "|one two")]
    [InlineData("#^", "|one two")]
    [InlineData("-+<x", "|")]
    public void Keys(string keys, string result)
    {
        field.Select();
        Play(keys);

        TextInput.Type("|");
        Assert.Equal(result, field.Text);
        Assert.Equal(result, field.Label.Text);
    }

    [Theory]
    [InlineData(false, "a code")]
    [InlineData(true, "\na\ncode\n")]
    public void AFieldOfOneLineLeavesOutTheBreaksAroundWhatIsPasted(bool isMultiLine, string result)
    {
        field.IsMultiLine = isMultiLine;
        field.Select();
        TextInput.Clipboard.Text = "\r\na\r\ncode\r\n";
        TextInput.Key(EditKey.Paste);
        Assert.Equal(result, field.Text);
    }

    [Fact]
    public void SeveralLines()
    {
        field.IsMultiLine = true;
        field.Select();
        TextInput.Type("first\r\nsecond");
        TextInput.Key(EditKey.Enter);
        TextInput.Type("third");

        Play("^[");
        TextInput.Type("|");

        Assert.Equal("first\n|second\nthird", field.Text);
    }

    [Fact]
    public void SeveralLinesFollowTheCaretAndTheWheel()
    {
        field.IsMultiLine = true;
        field.VisibleLines = 2;
        field.Text = "1\n2\n3\n4";
        float window = field.Label.PixelSize.Y;
        field.Select();
        Assert.Equal(1, CaretRow());
        Play("^^");
        Assert.Equal(0, CaretRow());
        Play("v");
        Assert.Equal(1, CaretRow());

        Pointer.Feed(new Vector2(10, Screen.Height - 10), false);
        Pointer.Scroll(1);
        Assert.Equal(2, CaretRow());
        Assert.Equal(window, field.Label.PixelSize.Y);

        int CaretRow()
        {
            Frames();
            using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
            Display.Draw(surface.Canvas, Screen.Width, Screen.Height);
            return (int)MathF.Round((Screen.Height - TextInput.CaretBox.Top) / (window / 2));
        }
    }

    [Fact]
    public void TakesWholeCharactersUpToItsLength()
    {
        field.MaxLength = 5;
        field.Select();
        TextInput.Type("a\nb\u0007\t😀😀");
        Assert.Equal("a b ", field.Text);

        TextInput.Type("cd");
        Assert.Equal("a b c", field.Text);

        field.IsReadOnly = true;
        Play("-ax#");
        Assert.Equal("a b c", field.Text);
    }

    [Fact]
    public void TellsOfChangesOnceAndSubmitsOnEnter()
    {
        var told = new List<string>();
        field.Changed += text => told.Add(text);
        field.Submitted += text => told.Add($"submit {text}");
        field.SelectionChanged += on => told.Add(on ? "on" : "off");

        field.Text = "a";
        field.Text = "a";
        field.Select();
        TextInput.Type("b");
        TextInput.Key(EditKey.Left);
        Assert.True(TextInput.Key(EditKey.Enter));
        Assert.False(TextInput.Key(EditKey.Escape));
        TextInput.Type("c");

        Assert.Equal(["a", "on", "ab", "off", "submit ab"], told);
        Assert.False(TextInput.IsWanted);

        field.TakesLineAfterLine = true;
        field.Select();
        TextInput.Key(EditKey.Enter);
        Assert.True(TextInput.Key(EditKey.Escape));
        Assert.False(TextInput.Key(EditKey.Escape));
    }

    [Theory]
    [InlineData(-1, "ac")]
    [InlineData(1, "abc")]
    public void WhatLiesOverItHasTheKeyboard(float z, string result)
    {
        field.Select();
        TextInput.Type("a");
        var question = new ViewObject("Question", Root) { LocalPosition = new Vector3(0, 0, z) };
        question.Add<TouchBox>().Size = new Vector3(2000, 2000, 0);
        TextInput.Type("b");
        question.Active = false;
        TextInput.Type("c");

        Assert.Equal(result, field.Text);
    }

    [Fact]
    public void PasswordsShowNothingAndStayOffTheClipboard()
    {
        TextInput.Clipboard.Text = "before";
        field.IsPassword = true;
        field.Select();
        TextInput.Type("my secret");
        Play("acx");

        Assert.Equal("before", TextInput.Clipboard.Text);
        Assert.Equal("my secret", field.Label.Text);
        Assert.Equal("•••••••••", field.Label.LaidOutText);
    }

    [Fact]
    public void PlaceholderStandsApart()
    {
        field.Placeholder = "Name";
        Assert.Equal("", field.Label.Text);
        Assert.True(field.PlaceholderLabel!.IsRunning);

        field.Text = "[FF0000]x";

        Assert.False(field.PlaceholderLabel.IsRunning);
        Assert.Equal("[FF0000]x", field.Label.LaidOutText);
    }

    [Fact]
    public void PointerOpensAndSelects()
    {
        field.Text = "one two";
        Tap(WidthOf("one"), 10);
        Assert.Equal(WidthOf("one"), TextInput.CaretBox.Center.X, 1f);
        Assert.Equal(Screen.Height, TextInput.CaretBox.Top, 0.1f);
        TextInput.Type("|");
        Assert.Equal("one| two", field.Text);

        Pointer.Feed(new Vector2(1, Screen.Height - 10), true);
        Frames();
        Pointer.Feed(new Vector2(WidthOf("one|"), Screen.Height - 10), false);
        Frames();
        TextInput.Type("1");
        Assert.Equal("1 two", field.Text);

        field.Text = "e\u0301x";
        Tap(WidthOf("e") - 2, 10);
        TextInput.Type("|");
        Assert.Equal("e\u0301|x", field.Text);

        Tap(1000, 600);
        Assert.False(field.IsSelected);
    }

    [Fact]
    public void SwitchedOffDuringADragItStaysClosed()
    {
        Pointer.Feed(new Vector2(10, Screen.Height - 10), true);
        Frames();
        field.On = false;
        Pointer.Feed(new Vector2(60, Screen.Height - 10), false);
        Frames();
        field.On = true;

        Assert.Null(TextField.Selected);
    }

    /// <summary>What Tab marks is gone with the next letter.</summary>
    [Fact]
    public void TabMarksNeitherALetterNorItsOwnField()
    {
        var place = new ViewObject("Letter", Root) { LocalPosition = new Vector3(200, -200, 0) };
        MakeLabel("", place).LineWidth = 200;
        place.Add<TouchBox>().Size = new Vector3(400, 100, 0);
        var letter = place.Add<TextField>();
        letter.IsMultiLine = true;
        letter.Text = "Dear guild,";
        field.Select();

        TextInput.Key(EditKey.Tab);
        TextInput.Type("!");
        place.Active = false;
        field.Select();
        TextInput.Type("one");
        TextInput.Key(EditKey.Tab);
        TextInput.Type("!");

        Assert.Equal(["Dear guild,!", "one!"], [letter.Text, field.Text]);
    }

    [Fact]
    public void HidingEndsTyping()
    {
        field.Select();
        field.SetActive(false);
        Assert.False(TextInput.IsWanted);

        field.Select();
        Assert.False(TextInput.IsWanted);
    }

    [Fact]
    public void WhoIsTypingKeepsTheirTextWhileTheScreenIsFilledAnew()
    {
        field.IsHeld = true;
        field.Text = "from the server";
        field.Select();
        TextInput.Type("!");
        field.Text = "news";
        Assert.Equal("from the server!", field.Text);

        field.IsHeld = false;
        field.Clear();
        Assert.Equal("", field.Text);
    }

    private static void Play(string keys)
    {
        bool shift = false;
        bool control = false;
        foreach (char key in keys)
        {
            if (key is 's' or 'w')
            {
                shift |= key == 's';
                control |= key == 'w';
                continue;
            }

            if (key == '#')
                TextInput.Type("one two");
            else
                TextInput.Key(KeyOf(key), shift, control);
            shift = control = false;
        }
    }

    private static EditKey KeyOf(char key) => key switch
    {
        '<' => EditKey.Left,
        '>' => EditKey.Right,
        '^' => EditKey.Up,
        'v' => EditKey.Down,
        '[' => EditKey.Home,
        ']' => EditKey.End,
        '-' => EditKey.Backspace,
        '+' => EditKey.Delete,
        'a' => EditKey.SelectAll,
        'x' => EditKey.Cut,
        'c' => EditKey.Copy,
        _ => EditKey.Paste,
    };
}
