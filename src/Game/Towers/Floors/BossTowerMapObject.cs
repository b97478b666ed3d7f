namespace Game.Towers.Floors;

/// <summary>A piece of the board: a cell, fog, a wall or the player's marker. Each has only some of the widgets.</summary>
public class BossTowerMapObject : Component
{
    public BossTowerMapVO.CellType type;

    /// <summary>Holds the card or the downloaded picture.</summary>
    public ViewObject? art;
    public Card? card;
    public OTA_Texture? picture;
    public ViewObject? costPanel;
    public Label? cost;

    [SetByCode, NotCopied] public Action? callback;

    // Downloads may be freed while a piece is hidden, so it asks again when it is shown.
    private int imageId;
    private bool isFoil;
    private string imageIcon = "";

    public void SetCardId(int id, bool foil = false)
    {
        (imageId, isFoil) = (id, foil);
        ShowArt();
    }

    public void SetMiscRes(string icon)
    {
        imageIcon = icon;
        ShowArt();
    }

    public void SetPlayerIcon()
    {
        if (PlayerInfoProxy.GetPlayerInfo()?.leaderCard is { } leader)
            SetCardId(leader.imgID, leader.isFoil);
    }

    public void SetEndurance(int endurance)
    {
        if (cost == null)
            return;
        cost.Text = Utils.IntToString(endurance);
        costPanel?.Active = endurance != 0;
        SetTextureActive(endurance != 0);
    }

    public void SetTextureActive(bool active) => art?.Active = active;

    public void Clear()
    {
        (imageId, imageIcon, callback) = (0, "", null);
        SetEndurance(0);
    }

    protected override void Enabled() => ShowArt();

    private void ShowArt()
    {
        if (!Object.Shown)
            return;
        if (imageId != 0)
            card?.setSmallCardId(imageId, isCardId: false, isFoil);
        if (imageIcon.Length > 0)
            picture?.SetMiscRes(imageIcon);
    }

    private void OnClick() => callback?.Invoke();
}
