using Game.Tests.Base;

namespace Game.Tests.Asleep.Keyboard;

public sealed class KeyboardTests : IDisposable
{
    private readonly GameHost host = new();

    [Fact]
    public void ThePlatformsFieldIsOpenedChangedAndHeard()
    {
        var native = new FakeNative(_ => null);
        NativeLayer.Register("lab.newInput.ZInputAndroid", native);
        var target = new Target();
        var parameter = new ZInputParameter(1, 2, 30, 40);
        ZInputMgr.openInput(target, parameter);
        string json = (string)native.Calls[^1].Arguments[0]!;
        Assert.Contains("""{"x":1,"y":2,"width":30,"height":40,"text":"","cursorIndex":-1,""", json);
        Assert.Contains("\"fontColor\":4278190080", json);
        Assert.DoesNotContain("uid", json);

        World.Find("ZInputMgr")!.Send("handleNativeResult", """{"action":8,"inputText":"abc"}""");
        World.Find("ZInputMgr")!.Send("handleNativeResult", "no result");
        Assert.Equal((ZInputResultAction.AC_INPUT_DONE, "abc"), Assert.Single(target.Heard));

        ZInputMgr.updateInput();
        ZInputMgr.updateInput(new ZInputParameter());
        ZInputMgr.openInput(target, new ZInputParameter { androidIMType = ZIMType.IM_NONE });
        ZInputMgr.closeInput();
        Assert.Equal(["getInstance", "updateInput", "updateInput", "closeInput"], native.Calls.Select(call => call.Method));
    }

    public void Dispose() => host.Dispose();

    private sealed class Target : IZInputTarget
    {
        public List<(ZInputResultAction, string)> Heard { get; } = [];

        public void handleResut(ZInputResult result) => Heard.Add((result.action, result.inputText));
    }
}
