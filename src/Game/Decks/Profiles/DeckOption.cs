namespace Game.Decks.Profiles;

/// <summary>A row of the <see cref="DeckSelector"/>: a saved party, or the offer of room for one more.</summary>
public sealed class DeckOption : Component
{
    private static readonly Color Typing = Color.Parse("#FFE9A0");

    public Label lb_name = null!;
    public Label lb_rank = null!;
    public Label lb_bp = null!;
    public Label lb_atk = null!;
    public Label lb_hp = null!;
    public Label lb_index = null!;

    /// <summary>Marks the chosen row.</summary>
    public Sprite sp_array = null!;

    public ViewObject go_slot = null!;
    public ViewObject go_tip = null!;
    public Sprite sp_gold = null!;
    public Label lb_needs = null!;
    public TextField nameInput = null!;
    public PictureButton buttonEdit = null!;
    public Card card = null!;

    /// <summary>The name before the player typed.</summary>
    private string shownName = "";

    public int mIndex { get; private set; }

    public bool IsForSale => go_tip.Active;

    public void SetContent(int index)
    {
        mIndex = index;
        if (DeckProxy.GetProfile(index) is not { } party)
            return;

        nameInput.Text = shownName = string.IsNullOrEmpty(party.name) ? DataStr.getString("common.button.party1", [index + 1]) : party.name;
        lb_bp.Text = Utils.IntToString(party.totalCost);
        lb_atk.Text = Utils.IntToString(party.totalATK);
        lb_hp.Text = Utils.IntToString(party.totalHP);
        lb_index.Text = Utils.IntToString(index + 1);
        lb_rank.Text = DeckRankUtil.GetDeckRank(party.rank);
        card.SetActive(party.heroImg > 0);
        if (party.heroImg > 0)
            card.setSmallCardId(party.heroImg, isCardId: false, party.isFoil);
        buttonEdit.isEnabled = CommonProxyProvider.DeckProxy!.Mode.EditsSavedParties;
        ShowTip(false);
    }

    public void SetContentTip(DeckOptionCost price)
    {
        price.Show(sp_gold, lb_needs);
        ShowTip(true);
    }

    public void Refresh() => SetContent(mIndex);

    public void ShowTip(bool isOffer)
    {
        go_tip.Active = isOffer;
        go_slot.Active = !isOffer;
    }

    public void MarkAsActive(bool isChosen)
    {
        sp_array.SetActive(isChosen);
        lb_name.Color = Color.White;
    }

    /// <summary>Keeps a name that the player has typed. A numbered default is no name, or it would stay in today's language.</summary>
    public void UpdateOption()
    {
        if (IsForSale || nameInput.Text == shownName)
            return;
        shownName = nameInput.Text;
        CommonProxyProvider.DeckProxy!.RenameProfile(mIndex, shownName.Trim());
    }

    public void OnClick()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        GetInParents<DeckSelector>()?.OnOptionClick(this);
    }

    public void OnEditClick()
    {
        OnClick();
        lb_name.Color = Typing;
        nameInput.Select();
    }

    protected override void Created()
    {
        // A touch there chooses the row, until the pencil has been taken.
        LetType(false);
        nameInput.SelectionChanged += LetType;
    }

    private void LetType(bool isTyping)
    {
        nameInput.Get<TouchBox>()?.On = isTyping;
        if (!isTyping)
            lb_name.Color = Color.White;
    }
}
