namespace Engine.Tests.Tweens;

public sealed class CurveTests
{
    [Fact]
    public void EveryEaseLeadsFromStartToEndWithoutAGap()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0));
            Assert.Equal(1, ease.At(1));
            for (int i = 1; i <= 1000; i++)
                Assert.True(MathF.Abs(ease.At(i / 1000f) - ease.At((i - 1) / 1000f)) < 0.03f, $"{ease} jumps at {i / 1000f}");
        }
    }

    [Theory]
    [InlineData(Ease.OutQuad, 0.5f, 0.75f)]
    [InlineData(Ease.InQuart, 0.5f, 0.0625f)]
    [InlineData(Ease.InOutCubic, 0.25f, 0.0625f)]
    [InlineData(Ease.InOutCubic, 0.75f, 0.9375f)]
    [InlineData(Ease.InExpo, 0.9f, 0.5f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.765625f)]
    public void EasesHaveTheirKnownValues(Ease ease, float time, float value) => Assert.Equal(value, ease.At(time), 0.0001f);

    [Fact]
    public void KeysSayWhenAndHowAValueIsReached()
    {
        Assert.True(Curve.TryParse("0.5:10 1:20 2:0:InQuad", out var curve));
        float[] values = [.. new[] { 0, 0.5f, 0.75f, 1, 1.5f, 2, 3 }.Select(curve.At)];
        Assert.Equal([10, 10, 15, 20, 15, 0, 0], values);
        Assert.Equal(10, curve.HeldAt(0.99f));

        Assert.All(["1", "0:x", "0:1:Quick", "1:0 0:0"], text => Assert.False(Curve.TryParse(text, out _)));
    }
}
