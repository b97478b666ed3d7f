namespace Game.Pvp.Duels;

/// <summary>One of the two knights in the bet dialog, with what is bet on them.</summary>
public sealed class BetSide : Component
{
    public SinglePlayerInfo knight = null!;
    public Label lab_coins = null!;
    public Label lab_gold = null!;
    public ViewObject tick = null!;
    public OTA_Texture chosenMark = null!;

    public void SetContent(PlayerBattleSinglePlayerInfoVo side)
    {
        knight.SetContent(side);
        Utils.SetLabel(lab_coins, side.gem);
        Utils.SetLabel(lab_gold, side.gold);
    }

    public void MarkAsChosen(bool isChosen)
    {
        tick.Active = isChosen;
        chosenMark.SetMiscRes("PlayerBattle_Choose");
        chosenMark.Object.Parent!.Active = isChosen;
    }
}
