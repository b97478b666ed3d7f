namespace Game.Tests.Base;

public sealed class NativeBridgeTests : IDisposable
{
    private readonly GameHost host = new();

    [Fact]
    public void MessagesReachTheirManagerByTypeAndBadOnesAreDropped()
    {
        var manager = new Manager();
        var ear = World.Find("EAR")!;
        Scenes.Keep(new ViewObject("other"));
        foreach (string message in new[] { "12:abc", "7:a:b", "3:", "abc", ":abc" })
            ear.Send("nativeCallBack", message);
        Assert.Equal(["12 abc", "7 a:b", "3 ", "abc", ":abc"], manager.Heard);
        Assert.Empty(host.Errors);

        ear.Send("nativeCallBack", "secret:1");
        Assert.Equal(5, manager.Heard.Count);
        Assert.DoesNotContain("secret", Assert.Single(host.Errors));
    }

    [Fact]
    public void CallsGoThroughWithTheirArguments()
    {
        var native = new FakeNative(method => method == "B" ? 7L : null);
        NativeLayer.Register("fake.Class", native);
        var manager = new Manager();
        manager.setMethodTable(new() { ["A"] = "B" });

        Assert.Equal(("getInstance", 0), (native.Calls[0].Method, native.Calls[0].Arguments.Length));
        Assert.Equal(["EAR", "nativeCallBack"], native.Calls[1].Arguments);
        Assert.Equal(7, manager.CallNative<long>("A", "x"));
        manager.CallNativeAction(21, 5, null, true);
        Assert.Equal([21, new[] { "5", "null", "True" }], native.Calls[^1].Arguments);
    }

    [Fact]
    public void WhatThePlatformLacksDoesNothing()
    {
        var manager = new Manager();
        Assert.Equal((false, 0L, null), (manager.CallNative<bool>("a"), manager.CallNative<long>("a"), manager.CallNative<string>("a")));
        manager.CallNativeAction(1);
        ZAndroidTool.initJavaObject(null, "fake.Class", "getInstance");
        Assert.Null(ZAndroidTool.callJFunc<string>("fake.Class", "a"));
    }

    [Fact]
    public void TheScreenLockIsToldToWhoeverHandlesActions()
    {
        var system = ZSysMgr.getInstance();
        system.nativeCallBack(1, "true");
        var handler = new Handler();
        system.setAcitionHandler(handler);
        system.nativeCallBack(1, "True");
        system.nativeCallBack(2, "0000-aaaa");
        Assert.Equal([("ac_onscreenlock", true)], handler.Actions);
        Assert.Equal("0000-aaaa", ZSysMgr.GetGAID());
    }

    public void Dispose() => host.Dispose();

    private sealed class Manager() : ZBaseMgr("fake.Class", "EAR")
    {
        public List<string> Heard { get; } = [];

        public override void nativeCallBack(string str) => Heard.Add(str);

        public override void nativeCallBack(int type, string content) => Heard.Add($"{type} {content}");
    }

    private sealed class Handler : IActionHandler
    {
        public List<(string, object?)> Actions { get; } = [];

        public void handleAction(string actionName, object? data = null, object? sender = null) => Actions.Add((actionName, data));
    }
}
