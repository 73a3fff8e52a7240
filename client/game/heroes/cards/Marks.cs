namespace Tessaroon.Client;

/// <summary>Rows of stars and stripes.</summary>
internal static class Marks
{
    public static void ShowFirst(SceneObject[] marks, int count)
    {
        for (var i = 0; i < marks.Length; i++) marks[i].Active = i < count;
    }
}
