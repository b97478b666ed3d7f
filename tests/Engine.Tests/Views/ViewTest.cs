namespace Engine.Tests.Views;

/// <summary>A test with a Resources folder of its own, which it fills with view files.</summary>
public abstract class ViewTest : WorldTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-views-").FullName;

    protected ViewTest()
    {
        Engine.Views.Views.AddClasses(typeof(ViewTest).Assembly);
        Resources.AddFolder(folder);
    }

    public override void Dispose()
    {
        Resources.RemoveFolder(folder);
        Directory.Delete(folder, true);
        Screen.SetShape(1280, 720);
        base.Dispose();
    }

    protected void Write(string name, string text)
    {
        string path = System.IO.Path.Combine(folder, name);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        Resources.Reload();
    }

    /// <summary>Reads a view without a fault and shows a copy of it.</summary>
    protected ViewObject Show(string xml)
    {
        var problems = new List<ViewProblem>();
        var template = ViewReader.Read("Test.xml", xml, problems)!;
        Assert.Empty(problems);
        return template.CopyInPlace(World.Root);
    }
}
