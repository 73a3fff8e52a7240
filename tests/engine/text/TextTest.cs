/*
 * Gives text tests a root with a canvas and a hit tester, added in the constructor and so present
 * before a test body runs, and a way to write sized labels under it.
 */
namespace Tessaroon.Engine.Tests;

/// <summary>A test with a canvas to write on.</summary>
public abstract class TextTest : EngineTest
{
    protected static readonly TextStyle Outlined = new() { Size = 48, Outline = 10 };

    protected TextTest()
    {
        Root.Add<Canvas>();
        Root.Add<HitTester>();
    }

    protected SceneObject Root { get; } = new("Root");

    protected Text Write(Text text, float width = 600, float height = 100)
    {
        var label = new SceneObject("Label", Root.Transform);
        label.Transform.Size = new(width, height);
        return label.Add(text);
    }
}
