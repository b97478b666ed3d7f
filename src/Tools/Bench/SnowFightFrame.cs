using System.Globalization;
using LocalServer.MiniGames.Snow;
using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the snowball fight while a round is played on a board without a free cell, without a GPU.</summary>
internal sealed class SnowFightFrame : GameFrame
{
    private const int Cells = SnowballFightModule.BattleFieldRow * SnowballFightModule.BattleFieldColumn;
    private const int HitsPerThrow = 9;
    private const int Health = 100;

    public override string Name => "snow_fight_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich, SnowFight.Line);
        using var frames = new DrawnFrames(game);
        game.Open(SnowFightMediator.ENTER);
        game.WaitFor(() => SnowballFightProxy.Instance!.data != null);
        var board = SnowballFightProxy.Instance!.data!;
        board.map = [.. Enumerable.Range(0, Cells).Select(Thing)];
        ApplicationFacade.Instance.SendNotification(SnowFightMediator.ENTER, board, NotificationType.SERVER_RESPONSE);
        game.Step(4);

        // The first round draws the pictures.
        PlayRound(frames.Next);
        var samples = new Samples();
        PlayRound(() => samples.Time(frames.Next));
        return samples.Median;
    }

    private static void PlayRound(Action frame)
    {
        World.FindComponent<SnowballFightModule>()!.AttackHandler(new RoundsVO
        {
            rounds = [Throw(first: 3), Throw(first: 30), Throw(first: 62)],
            settle = new EnemyTurnVO
            {
                effect = Cell(Enumerable.Range(0, SnowballFightModule.BattleFieldColumn)),
                settle = [new EnemyAttackVO
                {
                    source = [.. Enumerable.Range(Cells - SnowballFightModule.BattleFieldColumn, SnowballFightModule.BattleFieldColumn)],
                }],
            },
        });
        do
            frame();
        while (!MainContainer.instance!.enableTouch);
    }

    private static PlayerTurnVO Throw(int first) => new() { damage = 30, effect = Cell(Enumerable.Range(first, HitsPerThrow)) };

    private static Dictionary<string, FieldVO> Cell(IEnumerable<int> cells) =>
        cells.ToDictionary(cell => cell.ToString(CultureInfo.InvariantCulture), Thing);

    /// <summary>A heap of snow in every third cell, monsters of all kinds in the others.</summary>
    private static FieldVO Thing(int cell) => cell % 3 == 0
        ? new FieldVO { land = -1, HP = 1 + cell % 2 }
        : new FieldVO { land = 2, HP = Health, ATK = 5, icon = 1 + cell % 5 };
}
