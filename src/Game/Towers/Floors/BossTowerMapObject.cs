namespace Game.Towers.Floors;

/// <summary>A piece of the board: a cell, fog, a wall or the player's marker. Each has only some of the widgets.</summary>
public sealed class BossTowerMapObject : Component
{
    public BossTowerMapVO.CellType type;

    /// <summary>Holds the thing or the card.</summary>
    public ViewObject? art;

    /// <summary>Of a thing.</summary>
    public OTA_Texture? picture;

    /// <summary>Of somebody who stands here.</summary>
    public Card? card;

    /// <summary>The name of an empty cell.</summary>
    public Label? label;

    /// <summary>The floor of a cell, the fog over it or a thing in its way. Its picture depends on the tower's floor and the place.</summary>
    public Sprite? patch;

    /// <summary>The edge of fog, which its neighbours cover.</summary>
    public Sprite? brim;

    public ViewObject? costPanel;
    public ItemIcon? costIcon;
    public Label? cost;

    [SetByCode, NotCopied] public Action? callback;

    // Downloads may be freed while a piece is hidden, so it asks again when it is shown.
    private string imageIcon = "";
    private (int Id, bool IsFoil)? creature;

    public void SetCardId(int id) => ShowCreature(id, isFoil: false);

    public void SetMiscRes(string icon)
    {
        imageIcon = icon;
        ShowArt();
    }

    public void SetPlayerIcon()
    {
        if (PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            ShowCreature(leader.imgID, leader.IsFoil);
    }

    public void SetEndurance(int endurance)
    {
        if (cost == null)
            return;
        cost.Text = Utils.IntToString(endurance);
        costIcon?.ShowItem(UseItemConfirmationVO.enduranceItemID);
        costPanel?.Active = endurance != 0;
        SetTextureActive(endurance != 0);
    }

    public void SetTextureActive(bool active) => art?.Active = active;

    public void Clear()
    {
        (imageIcon, creature, callback) = ("", null, null);
        SetEndurance(0);
    }

    protected override void Enabled() => ShowArt();

    private void ShowCreature(int id, bool isFoil)
    {
        creature = (id, isFoil);
        ShowArt();
    }

    private void ShowArt()
    {
        if (!Object.Shown)
            return;
        if (imageIcon.Length > 0)
            picture?.SetMiscRes(imageIcon);
        if (creature is var (id, isFoil))
            card?.setSmallCardId(id, isCardId: false, isFoil);
    }

    private void OnClick() => callback?.Invoke();
}
