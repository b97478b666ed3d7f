namespace Game.Shop.Promotions;

/// <summary>One picture of the content server over the current screen.</summary>
[StartupView(90, ApplicationFacade.MODULE_OTATEXTURE_DIALOG, KeepsDepth = true)]
public sealed class OTATextureDialogView : Component
{
    public PatientPicture adTexture = null!;

    /// <summary>Pictures carry no words, so that one serves all languages.</summary>
    public Label caption = null!;

    [SetByCode] public Action? closeHandler;

    public void SetContent(OTATextureDialogVO picture)
    {
        adTexture.Show(picture.textureName);
        string text = DataStr.getString("picture." + picture.textureName);
        caption.Text = DataStr.IsMissing(text) ? "" : text;
    }

    protected override void Disabled() => adTexture.Stop();

    private void onClose() => closeHandler?.Invoke();
}
