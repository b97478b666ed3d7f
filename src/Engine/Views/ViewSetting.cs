namespace Engine.Views;

/// <summary>A value that a view file gives to a component, or to a record that the component has.</summary>
internal readonly record struct ViewSetting(object Target, Component Owner, ViewMember Member, ViewAttribute Attribute);
