namespace Game.Vip.Summons;

/// <summary>The stars that an offer's cards have at least, or at most when the number is negative.</summary>
public sealed class OfferStars : Component
{
    public List<Sprite> stars = [];
    public Label starDesc = null!;

    public void SetContent(int count)
    {
        for (int i = 0; i < stars.Count; i++)
            stars[i].SetActive(i < Math.Abs(count));
        starDesc.Text = DataStr.getString(count < 1 ? "gacha.starsDesc2" : "gacha.starsDesc");
    }
}
