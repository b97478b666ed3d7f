using System.Xml;

namespace Engine.Views;

/// <summary>An element as it stands in a file.</summary>
internal sealed class ViewNode(string name, string file, int line)
{
    /// <summary>Marks the place in a look or part for the elements that its user writes inside it.</summary>
    public const string Slot = "children";

    private const string Addition = "with.";

    private HashSet<string>? parameters;
    private bool? hasSlot;

    public string Name => name;

    public string File => file;

    public int Line => line;

    public List<ViewAttribute> Attributes { get; } = [];

    public List<ViewNode> Children { get; } = [];

    /// <summary>The class of a further component for the element around this one, or none.</summary>
    public string? AddedClass => name.StartsWith(Addition, StringComparison.Ordinal) ? name[Addition.Length..] : null;

    /// <summary>The names that stand in braces anywhere in this element: whoever uses it gives their values.</summary>
    public HashSet<string> Parameters => parameters ??= FindParameters();

    public bool HasSlot => hasSlot ??= Children.Exists(child => child.Name == Slot || child.HasSlot);

    public ViewAttribute? Find(string attribute) => Attributes.Find(a => a.Name.Equals(attribute, StringComparison.OrdinalIgnoreCase));

    public ViewNode Without(params ReadOnlySpan<string> attributes)
    {
        var copy = new ViewNode(name, file, line);
        foreach (var attribute in Attributes)
        {
            if (!attributes.Contains(attribute.Name))
                copy.Attributes.Add(attribute);
        }

        copy.Children.AddRange(Children);
        return copy;
    }

    /// <exception cref="XmlException">The text is no XML.</exception>
    public static ViewNode Parse(string file, TextReader text)
    {
        var settings = new XmlReaderSettings { IgnoreComments = true, IgnoreProcessingInstructions = true, IgnoreWhitespace = true };
        using var reader = XmlReader.Create(text, settings);
        var lines = (IXmlLineInfo)reader;
        var open = new Stack<ViewNode>();
        ViewNode? root = null;
        while (reader.Read())
        {
            if (reader.NodeType == XmlNodeType.Element)
            {
                var node = new ViewNode(reader.Name, file, lines.LineNumber);
                root ??= node;
                if (open.TryPeek(out var parent))
                    parent.Children.Add(node);
                bool isEmpty = reader.IsEmptyElement;
                while (reader.MoveToNextAttribute())
                    node.Attributes.Add(new ViewAttribute(reader.Name, reader.Value, file, lines.LineNumber));
                if (!isEmpty)
                    open.Push(node);
            }
            else if (reader.NodeType == XmlNodeType.EndElement)
            {
                open.Pop();
            }
            else if (reader.NodeType == XmlNodeType.Text)
            {
                throw new XmlException(
                    $"\"{reader.Value.Trim()}\" stands between elements; texts belong into attributes", null, lines.LineNumber, lines.LinePosition);
            }
        }

        return root!;
    }

    private HashSet<string> FindParameters()
    {
        var found = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        foreach (var attribute in Attributes)
            ViewParameters.AddNames(attribute.Value, found);
        foreach (var child in Children)
            found.UnionWith(child.Parameters);
        return found;
    }
}
