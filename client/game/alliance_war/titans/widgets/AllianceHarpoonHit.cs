/*
 * Shows the dart hits as three bars in a row, each covering the stretch from the goal before it to
 * its own. The constructor binds the children of the given object and connects the button; SetData
 * then fills the bars and keeps goals, hits and offset for OnClick, which builds the tip from
 * them.
 */
namespace Tessaroon.Client;

/// <summary>How many darts have hit the titan, on the way to three goals that make the reward larger.</summary>
public sealed class AllianceHarpoonHit
{
    private const int Goals = 3;

    private readonly SceneObject rootObject;

    [Child("Title")] private readonly Text title = null!;
    [Child("GameButton")] private readonly GameButton gameButton = null!;
    [Child("Progress1")] private readonly Slider progress1 = null!;
    [Child("Progress1/Text")] private readonly Text goal1 = null!;
    [Child("Progress2")] private readonly Slider progress2 = null!;
    [Child("Progress2/Text")] private readonly Text goal2 = null!;
    [Child("Progress3")] private readonly Slider progress3 = null!;
    [Child("Progress3/Text")] private readonly Text goal3 = null!;

    /// <summary>
    /// Empty until SetData, so an earlier click opens no tip.
    /// </summary>
    private List<int> harpoonNumConfig = [];
    private int atkNum;
    private Vector2 tipPos;

    public AllianceHarpoonHit(SceneObject root)
    {
        rootObject = root;
        root.Bind(this);
        gameButton.Clicked += OnClick;
    }

    public void SetActive(bool active) => rootObject.Active = active;

    [Uncalled]
    public void SetPosY(float y) => rootObject.Transform.LocalPosition = rootObject.Transform.LocalPosition with { Y = y };

    /// <param name="goals">Fewer than three count as none.</param>
    /// <param name="tipPosX">From the middle of the group to its tip, in world units.</param>
    public void SetData(List<int> goals, int hits, float tipPosX, float tipPosY)
    {
        harpoonNumConfig = goals;
        atkNum = hits;
        tipPos = new(tipPosX, tipPosY);
        title.Value = GameText.Of("titan_harpoon_hit_number_txt", hits);
        var before = 0;
        foreach (var (index, (bar, text)) in new[] { (progress1, goal1), (progress2, goal2), (progress3, goal3) }.Index())
        {
            var goal = goals.Count < Goals ? 0 : goals[index];
            // With goals 10, 30 and 60 and 20 hits the bars get 20/10 = 2, 10/20 = 0.5 and -10/30,
            // about -0.33; nothing is clamped here. A goal not above the one before gives 0, which
            // also avoids dividing by zero.
            bar.Value = goal > before ? (float)(hits - before) / (goal - before) : 0;
            text.Value = $"{goal}";
            before = goal;
        }
    }

    private void OnClick()
    {
        // The tip reads three entries by index, so a shorter list must stop here.
        if (harpoonNumConfig.Count < Goals) return;

        TipManager.Instance.ShowCommonTip(
            GameText.Of("titan_harpoon_tips_title", atkNum),
            GameText.Of("titan_harpoon_tips_desc", harpoonNumConfig[0], harpoonNumConfig[1], harpoonNumConfig[2]),
            gameButton.Transform.WorldPosition + tipPos);
    }
}
