namespace Engine.Tests.Tweens;

public sealed class ClipFileTests : WorldTest
{
    [Fact]
    public void ViewFilesHoldClipsAndNameTheirMethods()
    {
        Engine.Views.Views.AddClasses(typeof(ClipFileTests).Assembly);
        var problems = new List<ViewProblem>();
        var template = ViewReader.Read("Chest.xml", """
            <ClipFileTests.Box>
              <with.ClipPlayer endMethod="OnEnd">
                <Clip name="Open" length="0.1">
                  <ClipTrack path="Lid" field="LocalPosition.Y" keys="0:0 0.1:6:OutQuad"/>
                  <ClipEvent at="0.05" method="OnStep(3)"/>
                  <ClipEvent method="OnEnde"/>
                </Clip>
              </with.ClipPlayer>
              <group name="Lid"/>
            </ClipFileTests.Box>
            """, problems)!;
        var problem = Assert.Single(problems);
        Assert.Equal(6, problem.Line);

        var box = template.Copy(World.Root);
        box.Get<ClipPlayer>()!.Clips[0].Events.RemoveAt(1);
        box.Get<ClipPlayer>()!.Play();
        Frames(3);
        Assert.Equal(6, box.Find("Lid")!.LocalPosition.Y);
        Assert.Equal(["step 3", "end"], box.Get<Box>()!.Heard);
    }

    public sealed class Box : Component
    {
        public readonly List<string> Heard = [];

        public void OnStep(int number) => Heard.Add($"step {number}");

        public void OnEnd() => Heard.Add("end");
    }
}
