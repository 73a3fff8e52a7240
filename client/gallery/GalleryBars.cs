namespace Tessaroon.Client;

/// <summary>Bars that run through levels, and a number that rolls.</summary>
public sealed class GalleryBars
{
    private const string List = "Window/List/Viewport/Content/";
    private const int FirstLevel = 7;
    private const int StoredExp = 120;
    private const int Portion = 350;

    private static readonly int[] Requirements = [300, 400, 500, 600];

    [Child(List + "Hero/Bar")] private readonly SliderProgressScript experience = null!;
    [Child(List + "Pass/Bar")] private readonly SliderProgress pass = null!;
    [Child(List + "Number/Value")] private readonly ScrollNumberChangeAnim number = null!;
    [Child(List + "Width/Image/Fill")] private readonly UIImageSlider width = null!;
    [Child(List + "Width/Slider")] private readonly Slider slider = null!;

    private int portions;
    private int passLevel = 1;

    private GalleryBars(SceneContext scene)
    {
        scene.Boot();
        var page = scene.Show("Gallery/Bars");
        page.Bind(this);
        On("Hero/More", () => Feed(experience.IsMax ? 0 : 1));
        On("Hero/Less", () => Feed(portions > 0 ? -1 : 0));
        On("Pass/Play", PlayPass);
        On("Number/More", () => number.StartPlayAnim(number.EndNumber + 1250, 0.8f));
        On("Number/Less", () => number.StartPlayAnim(Math.Max(number.EndNumber - 800, 0), 0.8f));
        slider.Changed += width.SetData;
        slider.Value = 0.6f;
        number.NumberModFn = value => NumHelper.ToNumberString((long)value);
        number.SetCurNumber(12_400);
        number.StartPlayAnim(13_650, 0.8f);
        Feed(1);
        PlayPass();

        void On(string button, Action act) => page.Find<GameButton>(List + button)!.Clicked += act;
    }

    [Scene("gallery/bars", Icon = "icons/Rise", Rank = 13)]
    public static void Show(SceneContext scene) => _ = new GalleryBars(scene);

    private void Feed(int more)
    {
        portions += more;
        var exp = StoredExp + portions * Portion;
        var levels = 0;
        while (levels < Requirements.Length && exp >= Requirements[levels]) exp -= Requirements[levels++];
        var isMax = levels == Requirements.Length;
        var required = isMax ? 0 : Requirements[levels];
        experience.PlayNewAnim(levels, StoredExp, Requirements[0], exp, required, FirstLevel, [.. Requirements], isMax);
    }

    private void PlayPass() => pass.Play([100, 100, 100, 40], [100, 100, 100, 100], [++passLevel, ++passLevel, ++passLevel]);
}
