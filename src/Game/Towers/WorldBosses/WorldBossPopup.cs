namespace Game.Towers.WorldBosses;

/// <summary>A dialog over the lists that its cross and the back key close.</summary>
public class WorldBossPopup : Component
{
    public void OnClickClose() => SetActive(false);

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(OnClickClose), priority: 1);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);
}
