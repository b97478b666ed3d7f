using System.Security.Cryptography;

namespace Game.Tests.Assets.Scripts;

/// <summary>How scripts arrive and what the game tells them.</summary>
public sealed class LuaManagerTests : ContentTest
{
    private const string BundlePath = "hotfix/prod/lua/luascripts.brix";

    [Fact]
    public void TheMainScriptGetsItsHelpersFromTheBundleAlone()
    {
        string file = Path.Combine(Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "Lua")).FullName, "Outside.lua");
        File.WriteAllText(file, "return 'a file'");
        Serve(("LuaMain.lua", "LuaMain = { LuaCallHandler = function(name, body) heard = name .. body end }\n" +
            "helper = require('common.tools.Helper')\nsame = helper == require('common.tools.Helper')\nfound = pcall(require, 'Outside')"),
            ("Helper.lua", "return { 'from the bundle' }"));

        Start();
        LuaManager.Instance.CallLua("message ", 5);

        Assert.Equal("from the bundle", Global("helper[1]"));
        Assert.Equal("true", Global("same"));
        Assert.Equal("false", Global("found"));
        Assert.Equal("message 5", Global("heard"));

        // Only those who write scripts read them from files.
        Versions.auto_with_serverlist = "true";
        DevelopFeatureManager.Setting.luaLoadType = DevelopSetting.LuaScriptType.RawLuaFromResources;
        Assert.Equal("a file", Global("require('Outside')"));
        File.Delete(file);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ScriptsOfStrangersNeverRun(bool isSigned)
    {
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Serve(BundlePath, Pack(bundle => bundle.Add("LuaMain.lua", AssetKind.Text, "ran = true"u8.ToArray()), isSigned ? stranger : null));

        Start();

        Assert.Equal([BundlePath], Asked);
        Assert.Equal("nil", Global("ran"));
        LuaManager.Instance.CallLua("nobody hears it", null);
    }

    [Fact]
    public void ARestartEndsTheScriptsAndTheNextStartFetchesNewOnes()
    {
        Serve(("LuaMain.lua", "LuaMain = {} function LuaEnvDispose() World.Find('sign').Name = 'disposed' end"));
        var sign = new ViewObject("sign", World.Root);
        Start();
        var first = LuaManager.GlobalLuaEnv!;
        LuaManager.Instance.StartUp();
        Stage.Step(0.2f);
        Assert.Same(first, LuaManager.GlobalLuaEnv);

        SingletonRoot.Instance.Release();
        Assert.Equal("disposed", sign.Name);
        Assert.False(first.Run("return 1", "late"));

        // A download that the restart overtook has nobody to run it.
        Hold(BundlePath);
        LuaManager.Instance.StartUp();
        Stage.Step(0.2f);
        SingletonRoot.Instance.Release();
        Let(BundlePath);
        Stage.Step(0.2f);
        Assert.Null(LuaManager.GlobalLuaEnv);
    }

    [Fact]
    public void TheEnvironmentIsCleanedOnceASecond()
    {
        Serve(("LuaMain.lua", ""));
        Start();
        Stage.WaitFor(() => LuaManager.Instance.lastGCTime > 0);
        double last = LuaManager.Instance.lastGCTime;

        Stage.Step(0.5f);
        Assert.Equal(last, LuaManager.Instance.lastGCTime);
        Stage.Step(0.6f);
        Assert.InRange(LuaManager.Instance.lastGCTime - last, 1, 1.1);
    }

    [Fact]
    public void AViewObjectLivesWithItsScript()
    {
        Serve(
            ("LuaMain.lua", "LuaMain = { LuaCreateInstance = function(id, path) return require(path) end }"),
            ("Door.lua",
                """
                log = ''
                local function note(name) return function(me) log = log .. name .. ' ' .. me.sign.Name .. ' ' end end
                return { awake = note('awake'), start = note('start'), onenable = note('enabled'), ondestroy = note('gone'),
                    update = function(me) updates = (updates or 0) + 1 error('each frame') end }
                """));
        Start();
        var view = Bundle.Open(Pack(bundle => bundle.Add("door", AssetKind.View,
            """<LuaBehaviour pathName="Door"><Injection name="sign" value="plate"/><group id="plate"/></LuaBehaviour>"""u8.ToArray()), null));

        var door = view.Template("door")!.Copy(World.Root);
        Stage.Step(0.1f);
        door.DestroyNow();

        Assert.Equal("awake plate enabled plate start plate gone plate ", Global("log"));
        Assert.Equal("1", Global("updates"));
        ExpectedErrors = 1;
    }

    private void Serve(params (string Name, string Text)[] scripts) => Serve(BundlePath, bundle =>
    {
        foreach ((string name, string text) in scripts)
            bundle.Add(name, AssetKind.Text, System.Text.Encoding.UTF8.GetBytes(text));
    });

    private void Start()
    {
        LuaManager.Instance.StartUp();
        Stage.Step(0.2f);
    }

    private static string Global(string expression)
    {
        var scripts = LuaManager.GlobalLuaEnv!;
        Assert.True(scripts.Run($"__result = tostring({expression})", "test"));
        return scripts.Globals["__result"].ToString();
    }
}
