using System.Numerics;
using Host;
namespace Game.Tests.Cards;
public sealed class Scratch : IDisposable
{
    private readonly GameHost game;
    public Scratch() { var link = new LocalLink(new LocalServer.GameServer(new LocalServer.ServerOptions())); game = new GameHost(new HostOptions { Server = link }); link.ShareWorld(); }
    public void Dispose() => game.Dispose();
    [Fact]
    public void Shots()
    {
        game.Show("Gallery/CardGrid");
        game.Step(1);
        Pointer.Feed(new Vector2(500, 400), true); game.Step();
        for (int i = 1; i <= 8; i++) { Pointer.Feed(new Vector2(500 - i * 30, 400), true); game.Step(); }
        game.Shot("/tmp/cg/drag.png");
        Pointer.Feed(new Vector2(130, 400), true); game.Step();
        Pointer.Feed(new Vector2(130, 400), false); game.Step();
        game.Step(0.5f);
        game.Shot("/tmp/cg/dropped.png");
        Pointer.Feed(new Vector2(700, 300), true); game.Step();
        for (int i = 1; i <= 4; i++) { Pointer.Feed(new Vector2(700, 300 + i * 50), true); game.Step(); }
        game.Shot("/tmp/cg/swipe.png");
        Pointer.Feed(new Vector2(700, 500), false); game.Step();
        for (int i = 0; i < 5; i++) game.Step();
        game.Shot("/tmp/cg/swiped.png");
        game.Step(1);
        game.Tap("Sort"); game.Step(1);
        game.Shot("/tmp/cg/sort.png");
        Assert.Empty(game.Errors);
    }
}
