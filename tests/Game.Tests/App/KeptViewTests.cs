using System.Collections;
using System.Reflection;
using Host;

namespace Game.Tests.App;

/// <summary>A view that comes out of the data folder is the same as one that comes out of its file.</summary>
public sealed class KeptViewTests : ClientTest
{
    [Fact]
    public void StartupViewsAreKeptAsTheirFilesMakeThem()
    {
        GoHome();
        string[] paths = [.. StartupTables.WantedViews.Select(view => view.Entry.Template ?? "Views/" + view.Type.Name).Distinct()];
        // Nothing was read yet, as at the start of the program.
        Resources.Reload();
        Furnishing.KeepViews();
        try
        {
            string[] made = [.. paths.Select(path => Describe(Resources.View(path)!))];
            Resources.Reload();
            Furnishing.KeepViews();
            Assert.All(paths, path => Assert.True(KeptViews.Has(path), $"{path} can't be kept"));
            Assert.All(paths.Zip(made), view => Assert.Equal(view.Second, Describe(Resources.View(view.First)!)));
        }
        finally
        {
            // Their file goes with the test's data folder.
            Resources.Reload();
        }
    }

    /// <summary>The whole tree with all settings; parts are named by their paths, data by what it holds.</summary>
    private static string Describe(ViewObject view)
    {
        var text = new List<string>();
        Add(view, 0);
        return string.Join('\n', text);

        void Add(ViewObject thing, int depth)
        {
            text.Add($"{depth} {thing.Name} {thing.Tag} {thing.Layer} {thing.Active} {thing.LocalPosition} {thing.LocalScale} {thing.LocalAngles}");
            foreach (var component in thing.Components)
            {
                text.Add($"+ {component.GetType()} {component.On}");
                foreach (var field in FieldsOf(component.GetType()).Where(field => field.DeclaringType != typeof(Component)))
                    text.Add($"  {field.Name}={Tell(field.GetValue(component), 0)}");
            }

            foreach (var child in thing.Children.Concat(thing.Templates))
                Add(child, depth + 1);
        }
    }

    private static string Tell(object? value, int depth) => value switch
    {
        null => "none",
        string or ValueType => value.ToString()!,
        Delegate => "call",
        ViewObject thing => thing.Path,
        Component component => component.ToString(),
        IEnumerable list => $"[{string.Join(", ", list.Cast<object?>().Select(item => Tell(item, depth)))}]",
        Material or Texture or Atlas or SoundClip => value.ToString()!,
        _ when depth > 3 => value.GetType().Name,
        _ => $"{value.GetType().Name}({string.Join(", ", FieldsOf(value.GetType()).Select(field => Tell(field.GetValue(value), depth + 1)))})",
    };

    private static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type != null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
        }
    }
}
