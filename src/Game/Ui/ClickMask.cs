namespace Game.Ui;

/// <summary>Keeps touches from what lies behind it.</summary>
public class ClickMask : Component
{
    private void OnClick() { }
}
