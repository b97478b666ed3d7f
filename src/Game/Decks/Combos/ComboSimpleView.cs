namespace Game.Decks.Combos;

/// <summary>A combo's icon alone.</summary>
public sealed class ComboSimpleView : Component
{
    public OTA_Texture ota_icon = null!;

    /// <param name="skillId">Below 1 hides the icon.</param>
    public void SetContent(int skillId) => ota_icon.SetActive(skillId >= 1 && ota_icon.TrySetComboIcon(Utils.IntToString(skillId)));
}
