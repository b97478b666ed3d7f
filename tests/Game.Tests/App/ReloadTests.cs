namespace Game.Tests.App;

public sealed class ReloadTests : ClientTest
{
    private const string Action = "ItemService.getItems";

    [Theory]
    [InlineData(false, "list", "badge")]
    [InlineData(true, "no list", "no list", "no badge")]
    public void WhatAScreenAsksTwiceAtOnceIsSentOnceAndAllAreAnswered(bool isRefused, params string[] expected)
    {
        GoHome();
        if (isRefused)
            Server.Trouble.Fail(Action, ServerErrorCode.TIPS);
        int before = Sent(Action).Count;
        var heard = new List<string>();
        CompleteCallBack<ItemsVO> fillList = _ => heard.Add("list");

        Reload.Begin((ModuleMediator)Model<ModuleStackProxy>()!.PeekModule(0)!, () =>
        {
            Ask(fillList, "list");
            Ask(fillList, "list");
            Ask(_ => heard.Add("badge"), "badge");
        });
        Game.Step(1);

        Assert.Equal(before + 1, Sent(Action).Count);
        Assert.Equal(expected, heard);

        void Ask(CompleteCallBack<ItemsVO> answered, string purpose) => Proxy.Ask(Action, [], answered, () => heard.Add("no " + purpose));
    }
}
