namespace Engine.Views;

/// <summary>A value that a view file gave to a component.</summary>
internal readonly record struct ViewSetting(Component Component, ViewMember Member, ViewAttribute Attribute);
