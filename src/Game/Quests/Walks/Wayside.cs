namespace Game.Quests.Walks;

/// <summary>
/// Lamps and plants on both sides of the road, in perspective around this object, which stands where the road meets the
/// horizon. What has passed the player comes up again far ahead.
/// </summary>
public sealed class Wayside : Component
{
    // Distances ahead of the player. At 1 a thing has the sizes below.
    private const float Nearest = 0.42f;
    private const float Range = 7;
    private const float Stride = 0.9f;

    private const float EyeHeight = 290;
    private const float LampSide = 400;
    private const float LampScale = 1.9f;
    private const float PlantSide = 680;
    private const float PlantScale = 2;

    /// <summary>One thing in this many is a lamp; as the number is odd, lamps take turns on both sides.</summary>
    private const int LampEvery = 3;

    /// <summary>Up to here things are seen. Further ahead lamps would stand in the gate at the road's end.</summary>
    private const float Farthest = 4.4f;

    /// <summary>Each holds a plant and a lamp that stand on its origin, and shows one of them.</summary>
    public List<Panel> things = [];

    public List<Sprite> plants = [];
    public List<ViewObject> lamps = [];

    /// <summary>What burns on the posts.</summary>
    public List<Sprite> lights = [];

    private float walked;

    /// <summary>Where the last stride began.</summary>
    private float start;

    /// <summary>Takes the pictures "wayside/RES_0" of a landscape for what burns on the posts, and "_1" and "_2" for the plants.</summary>
    public void Plant(string res)
    {
        for (int i = 0; i < things.Count; i++)
        {
            lamps[i].Active = IsLamp(i);
            plants[i].SetActive(!IsLamp(i));
            (IsLamp(i) ? lights : plants)[i].SpriteName = $"wayside/{res}_{Utils.IntToString(i % LampEvery)}";
        }

        Place(walked);
    }

    public void Advance(float seconds)
    {
        start = walked;
        Tween.To(() => walked, Place, start + Stride, seconds).Ease(Ease.InOutSine).Of(Object);
    }

    private static bool IsLamp(int index) => index % LampEvery == 0;

    private static int SideOf(int index) => index % 2 == 0 ? -1 : 1;

    private void Place(float way)
    {
        walked = way;
        for (int i = 0; i < things.Count; i++)
        {
            float ahead = Range - (way + Range * i / things.Count) % Range;
            float distance = Nearest + ahead;

            // Plants stand and grow unevenly, each in its own way.
            float whim = i * 7 % 5 / 4f;
            float side = IsLamp(i) ? LampSide : PlantSide * (1 + whim);
            float size = (IsLamp(i) ? LampScale : PlantScale * (0.8f + whim / 2)) / distance;
            things[i].LocalPosition = new Vector3(SideOf(i) * side / distance, -EyeHeight / distance, ahead);
            things[i].LocalScale = new Vector3(size, size, 1);

            // It fades in within one stride, so that nothing is see-through while the player stands.
            float before = ahead + way - start;
            things[i].Alpha = before < Farthest ? 1 : before - Stride < Farthest ? (way - start) / Stride : 0;
        }
    }
}
