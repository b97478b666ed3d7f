namespace Game.Siege.Castles;

/// <summary>The dialog in which the player's party joins a castle's garrison or leaves it.</summary>
public sealed class CastleGarrisonInfoView : Component
{
    public Label count = null!;
    public Label place = null!;
    public Label buttonText = null!;

    private bool isHere;

    public void SetContent(CastleInfoVO castle)
    {
        SetActive(true);
        isHere = castle.garrisonCastleId == castle.castleId;
        count.Text = DataStr.getString("castle.garrison.garrsioned", castle.defenseVo.garrisonTroopNum);
        (place.Text, string action) = castle.garrisonCastleId switch
        {
            0 => ("", "castle.view.garrison"),
            _ when isHere => (DataStr.getString("castle.garrison.thisPlace"), "castle.garrison.leave"),
            int other => (DataStr.getString("castle.garrison.otherPlace", CastleNames.GetCastleName(other)), "castle.garrison.moveHere"),
        };
        buttonText.Text = DataStr.getString(action);
    }

    private void Garrison()
    {
        CastleSiegeProxy.Instance?.upgradeGarrison(isHere ? "leave" : "garrison");
        Close();
    }

    private void Close() => SetActive(false);
}
