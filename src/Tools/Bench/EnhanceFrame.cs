using LocalServer.Players;

namespace Tools.Bench;

/// <summary>A frame of the enhance screen with 30 feeders chosen, while the player swipes through a thousand cards, without a GPU.</summary>
internal sealed class EnhanceFrame : GameFrame
{
    private const int Feeders = 30;

    public override string Name => "enhance_frame";

    public override double Measure()
    {
        using var game = PlayedGame.AtHome(Screen.Width, Screen.Height, StartingState.Rich);
        game.Open(ApplicationFacade.MODULE_CARD_ENHANCE);
        game.Step(1);
        var view = World.FindComponent<EnhanceView>()!;
        view.enhanceViewController.ShowView(AutoEnhanceMain.ViewStatus.Base);
        view.PlaceBaseCard(MergeProxy.allCards.Where(card => card.star == 9).MinBy(card => card.level)!);
        foreach (var feeder in MergeProxy.allCards.Where(card => card is { star: 1, IsParted: false }).Take(Feeders))
        {
            view.SacrificesList.SetStorageContent(feeder);
            view.picker.SetItemMarked(feeder, true);
        }

        game.Step(1);
        return CardGridFrame.MeasureSwiping(game);
    }
}
