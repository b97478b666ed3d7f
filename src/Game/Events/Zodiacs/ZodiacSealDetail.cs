namespace Game.Events.Zodiacs;

/// <summary>All forms of a card side by side.</summary>
public sealed class ZodiacSealDetail : Component
{
    /// <summary>Stands at the left edge of the first card.</summary>
    public ViewObject root = null!;

    public Card[] cards = [];
    public float perWidth;
    public float perInterval;

    private Card[] releaseCards = [];

    public void SetContent(IReadOnlyList<DeckItemVO> forms)
    {
        SetActive(true);
        int count = Math.Min(forms.Count, cards.Length);
        foreach ((int i, var card) in cards.Index())
        {
            card.SetActive(i < count);
            if (i >= count)
                continue;
            card.TouchToOpenCardProfile = true;
            card.SetDecorator(forms[i]);
        }

        releaseCards = [.. cards.Take(count - 1)];
        root.LocalPosition = root.LocalPosition with { X = -(perWidth * count + perInterval * (count - 1)) / 2 };
    }

    public void OnClickBackground()
    {
        foreach (var card in releaseCards)
            card.image?.Get<OTA_Texture>()?.Release(deactivate: false);
        SetActive(false);
    }
}
