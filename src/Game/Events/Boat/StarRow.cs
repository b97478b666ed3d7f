namespace Game.Events.Boat;

/// <summary>A number of stars side by side, around its own place.</summary>
public sealed class StarRow : Component
{
    public Sprite[] stars = [];
    public float step = 26;

    public void Show(int count)
    {
        for (int i = 0; i < stars.Length; i++)
        {
            stars[i].SetActive(i < count);
            stars[i].LocalPosition = new Vector3(step * (i - (count - 1) / 2f), 0, 0);
        }
    }
}
