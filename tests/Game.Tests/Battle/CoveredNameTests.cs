using LocalServer.Cards;
using Tour.Battle;

namespace Game.Tests.Battle;

/// <summary>In a squad the next card covers a part of each plate, so the names have to fit into the rest in every language.</summary>
public sealed class CoveredNameTests : BattleTest
{
    private const float PlateWidth = 122;
    private const float PlateHeight = 54;
    private const float SmallestPrint = 10;

    /// <summary>The size of a card that leaves the light to another one.</summary>
    private const float SteppedBack = 0.94f;

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void AllNamesCanBeReadOnTheSmallestScreen(string language)
    {
        Preferences.SetString(PlayerSettingsProxy.APP_LANG, language);
        Screen.SetShape(960, 720);
        GoHome();
        var battle = StagedBattles.Read(StagedBattles.Duel(seed: 1));
        battle.rounds = [new PkRound { attackTeam = "self", attackSquad = "squad1", roundHP = [-1, -1] }];
        Send(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, new PVPInfoVO { battle = battle });
        var soldier = ((ArmyForce)View<PlayerFightingPanelView>().host).armyViews[0].soldierRoot.GetAll<Soldier>()[0];
        Game.WaitFor(() => soldier.GetInChildren<Card>()?.lb_name != null);
        Game.Step(1);
        var name = soldier.GetInChildren<Card>()!.lb_name!;

        var faults = new List<string>();
        foreach (var known in new CardBook().All.Where(static form => form.EvolveLevel == 1))
        {
            var card = new ArmyCardVO();
            card.CopyFrom(GDSProxy.Instance.GetCardDeckItemVO(known.Id)!);
            soldier.SetContent(card, isCovered: true);
            bool isWhole = name.LaidOutText.Replace("-\n", "-").Replace('\n', ' ') == card.Name;
            if (!isWhole || name.PixelSize.X > PlateWidth || name.PixelSize.Y > PlateHeight || name.PrintedSize * SteppedBack < SmallestPrint)
                faults.Add($"{card.Name}: {name.PixelSize}, printed at {name.PrintedSize}");
        }

        Assert.Equal([], faults);
    }
}
