using Lua;

namespace Game.Tests.Assets.Scripts;

/// <summary>The box that scripts run in.</summary>
public sealed class ScriptEnvironmentTests
{
    private readonly ScriptEnvironment box = new();
    private readonly List<Exception> failures = [];

    public ScriptEnvironmentTests()
    {
        box.Failed += failures.Add;
        box.Run("function texts(...) local all = { ... } for i, one in ipairs(all) do all[i] = tostring(one) end return table.concat(all, ' ') end",
            "test");
    }

    [Theory]
    [InlineData("io")]
    [InlineData("os")]
    [InlineData("debug")]
    [InlineData("package")]
    [InlineData("coroutine")]
    [InlineData("dofile")]
    [InlineData("loadfile")]
    [InlineData("collectgarbage")]
    [InlineData("load('\\27Lua\\82\\0\\1\\4\\8\\4\\8\\0')")]
    [InlineData("load(string.rep('x', 3), 'machine code', 'b')")]
    public void ScriptsDoNotReach(string what) => Assert.Equal("nil", Evaluate($"type({what})"));

    [Theory]
    [InlineData("('ab'):rep(2, '-')", "ab-ab")]
    [InlineData("table.concat({ 1, 2 }, ',')", "1,2")]
    [InlineData("math.max(3, 4)", "4")]
    [InlineData("load('return 2 + 3')()", "5")]
    public void ScriptsReach(string what, string result) => Assert.Equal(result, Evaluate($"tostring({what})"));

    [Theory]
    [InlineData("('  trim me '):match('^%s*(.-)%s*$')", "trim me")]
    [InlineData("('key = value'):find('(%w+)%s*=%s*(%w+)')", "1 11 key value")]
    [InlineData("('hello'):find('()l+()', -3)", "3 4 3 5")]
    [InlineData("('a.b'):find('.', nil, true)", "2 2")]
    [InlineData("('f(a(b)c)d'):match('%b()')", "(a(b)c)")]
    [InlineData("('THE (quick) fox'):match('%f[%l][^%s)]+')", "quick")]
    [InlineData("('x-]abab'):match('[]%-]+(a?b?)%1$')", "ab")]
    [InlineData("('hello'):gsub('', '-')", "-h-e-l-l-o- 6")]
    [InlineData("('one two'):gsub('(%w+) (%w+)', '%2 %1%%')", "two one% 1")]
    [InlineData("('abcd'):gsub('%w', { a = 1, b = false }, 3)", "1bcd 3")]
    [InlineData("('abc'):gsub('[^b]', function(c) return c .. c end)", "aabcc 2")]
    [InlineData(
        "(function() local all = {} for k, v in ('a=1, b=2'):gmatch('(%w)=(%w)') do all[#all + 1] = k .. v end return all[1], all[2] end)()",
        "a1 b2")]
    [InlineData("pcall(string.find, 'a', '[a') and 'found'", "false")]
    public void TextsAreSearched(string what, string results) => Assert.Equal(results, Evaluate($"texts({what})"));

    [Theory]
    [InlineData("while true do pcall(function() while true do end end) end")]
    [InlineData("local text = 'x' while true do text = text .. text end")]
    [InlineData("local list = {} while true do list[#list + 1] = {} end")]
    public void AScriptThatTakesTooMuchIsTheLast(string script)
    {
        Assert.False(box.Run(script, "test"));

        Assert.IsType<TimeoutException>(Assert.Single(failures));
        Assert.False(box.Run("return 1", "test"));
        Assert.Single(failures);
    }

    [Theory]
    [InlineData("('x'):rep(1e9)")]
    [InlineData("local function deeper(n) return 1 + host.call(deeper, n) end return deeper(1)")]
    [InlineData("local t = {} t.t = t host.take(t)")]
    [InlineData("host.take(5)")]
    [InlineData("host.fail()")]
    [InlineData("this is no Lua")]
    public void AMistakeEndsOnlyItsOwnCall(string script)
    {
        box.Hand("host", new()
        {
            ["call"] = (LuaFunction function, LuaValue argument) => box.TryCall(function, out var result, argument) ? result : 0,
            ["take"] = (Dictionary<string, string> _) => { },
            ["fail"] = void () => throw new InvalidDataException("The game's own trouble"),
        });

        box.Run(script.StartsWith('(') ? $"return {script}" : script, "test");

        Assert.NotEmpty(failures);
        Assert.Equal("2", Evaluate("tostring(1 + 1)"));
    }

    [Fact]
    public void ScriptsReadAndMendWhatTheyAreGiven()
    {
        var screen = new ViewObject("screen");
        var label = new ViewObject("label", screen).Add<Label>();
        var tip = new ConfirmationVO("old", "title", ConfirmationVO.BUTTON_OK);
        box.Hand("host", new()
        {
            ["screen"] = () => screen,
            ["tip"] = () => tip,
            ["model"] = () => new ItemProxy(),
            ["service"] = () => screen.Add<Game.Asleep.Logging.ZenfoldFatalServerLogger>(),
            ["list"] = () => new List<int> { 4, 5 },
            ["ask"] = (Func<bool> question) => question(),
        });

        Assert.True(box.Run(
            """
            local label = host.screen():Find("label"):Get("Label")
            local place = label.LocalPosition
            label.LocalPosition = { X = place.X + 3, Y = 4, Z = 0 }
            label.Text = host.tip().title .. host.list()[2]
            label.Color = { R = 1, G = 0, B = 0, A = 1 }
            host.tip().buttonFlag = 3
            host.tip().confirmCallBack = function(yes) answer = yes end
            assert(host.model() == nil and host.service() == nil and label.NoSuchThing == nil and label.Object.Name == "label")
            assert(not pcall(function() label.NoSuchThing = 1 end))
            assert(not getmetatable(label))
            assert(host.ask(function() return true end) and not host.ask(function() end))
            """, "test"), failures.FirstOrDefault()?.ToString());
        tip.confirmCallBack!(true);

        Assert.Equal((new(3, 4, 0), "title5", ConfirmationVO.BUTTON_OK_CANCEL), (label.LocalPosition, label.Text, tip.buttonFlag));
        Assert.Equal(new Color(1, 0, 0), label.Color);
        Assert.Equal("true", Evaluate("tostring(answer)"));
    }

    [Fact]
    public void ClosedScreensAreLetGo()
    {
        var screen = new ViewObject("screen", World.Root);
        box.Hand("host", new() { ["screen"] = () => screen });
        box.Run("screen = host.screen()", "test");
        box.Tick();
        Assert.Equal("World/screen", Evaluate("tostring(screen)"));

        screen.DestroyNow();
        box.Tick();

        Assert.Equal("nothing nil", Evaluate("tostring(screen) .. ' ' .. tostring(screen.Name)"));
    }

    private string Evaluate(string expression)
    {
        Assert.True(box.Run($"result = {expression}", "test"), failures.FirstOrDefault()?.ToString());
        return box.Globals["result"].ToString();
    }
}
