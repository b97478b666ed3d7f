namespace Game.Home.Tutorial;

/// <summary>A currency's picture, and what it is good for.</summary>
public sealed class FTECurrencyItem : Component
{
    private const string SpritePrefix = "CardUI";

    public Picture image = null!;
    public Sprite imagefromatlas = null!;
    public Label introLabel = null!;

    [SetByCode] public Action<ViewObject>? clickHandler;

    /// <param name="entry">The path of a picture, or "CardUI/" and a sprite's name; then "-" and the key of the text.</param>
    public void ShowItem(string entry)
    {
        if (entry.Split('-') is not [var picture, var text, ..])
        {
            Log.Error($"\"{entry}\" lacks the currency's picture or text");
            return;
        }

        bool isSprite = picture.StartsWith(SpritePrefix, StringComparison.Ordinal);
        image.SetActive(!isSprite);
        imagefromatlas.SetActive(isSprite);
        if (isSprite)
            imagefromatlas.SpriteName = picture[(picture.IndexOf('/') + 1)..];
        else
            Utils.SetFixedTexture(image, TextureManager.Instance.GetTexture(picture), topLeft: false, makePixelPerfect: false);
        introLabel.Text = DataStr.getString(text);
    }

    public void OnClick() => clickHandler?.Invoke(Object);
}
