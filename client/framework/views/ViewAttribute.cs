namespace Tessaroon.Client;

/// <summary>Names a template that a view class without a window id is shown on, so that a test holds its child paths against it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ViewAttribute(string template) : Attribute
{
    public string Template => template;
}
