/*
 * Fills the page's row for a titan whose id is 1 or more. AllianceTitansScript calls SetData with
 * the hunt and the titan whenever the list asks for that row. SetData hands the titan to the
 * picture, the clock and the dart group, then takes two ranked lists from the hunt, which ShowBest
 * spreads over fixed rows. OnAwake connects the buttons; the attack button reads the titan that
 * the latest SetData stored, so a reused row acts on the one it shows.
 */
namespace Tessaroon.Client;

/// <summary>The titan that is up or was the last, with its best attackers, the dart hits, and the ways to the fight and the rewards.</summary>
public sealed class AllianceTitanItemScript2 : Component
{
    // Once a titan is beaten or gone, a line about the next one takes some of its room.
    private const float HighPicture = 800, LowPicture = 690;

    [Child("Titan")] private readonly TitanPicture titanPicture = null!;
    [Child("Titan/Rect_TimeLeft")] private readonly TitanClock Rect_TimeLeft = null!;
    [Child("HarpoonHitGroup")] private readonly SceneObject harpoonHitGroup = null!;
    [Child("Best/TopAttackers/Rows")] private readonly AllianceTitanDamageItemScript1[] ListView_TopAttackers = null!;
    [Child("Best/TopAttackers/Nobody")] private readonly SceneObject nobodyHurtIt = null!;
    [Child("Best/TopAttackNum/Rows")] private readonly AllianceTitanAtkNumItemScript[] ListView_TopAttackNum = null!;
    [Child("Best/TopAttackNum/Nobody")] private readonly SceneObject nobodyAttacked = null!;
    [Child("Best/TopAttackers/GameButton_More")] private readonly GameButton GameButton_More = null!;
    [Child("Best/TopAttackNum/GameButton_More")] private readonly GameButton GameButton_MoreAtkNum = null!;
    [Child("Foot/Button_Serum")] private readonly GameButton Button_Serum = null!;
    [Child("Foot/Button_Serum/Face/haveSerumObj")] private readonly SceneObject haveSerumObj = null!;
    [Child("Foot/GameButton_Attack")] private readonly GameButton GameButton_Attack = null!;
    [Child("Foot/GameButton_Attack/Face/Icon")] private readonly SceneObject horn = null!;
    [Child("Foot/GameButton_Attack/Face/Text")] private readonly Text Text_Attack = null!;

    private AllianceTitanInfo m_AllianceTitanInfo = new();

    /// <summary>
    /// Built at first use, when harpoonHitGroup has been bound, and then kept, since each
    /// AllianceHarpoonHit adds its own click handler to the button.
    /// </summary>
    private AllianceHarpoonHit HarpoonHit => field ??= new(harpoonHitGroup);

    public void SetData(AllianceTitanData hunt, AllianceTitanInfo titan)
    {
        m_AllianceTitanInfo = titan;
        var isUp = hunt.State == (int)TitanStatus.Up;
        titanPicture.Show(titan, hunt.State);
        titanPicture.Transform.Height = isUp ? HighPicture : LowPicture;
        // EndTime is 0 for a titan that is beaten or gone, which makes the clock hide its
        // countdown.
        Rect_TimeLeft.Show(titan.EndTime);
        horn.Active = isUp;
        Text_Attack.Value = GameText.Of(isUp ? "ui_tips_title_Attack" : "player_info_panel_btn_001");

        HarpoonHit.SetActive(AllianceModel.Instance.AllianceBossShowHarpoonHit());
        HarpoonHit.SetData(titan.HarpoonNumConfig, titan.HarpoonAttackNum, tipPosX: 0, tipPosY: 1.5f);
        // This list leaves out attackers without damage and the next one keeps them, so
        // nobodyHurtIt can show beside filled rows of attack counts.
        ShowBest(ListView_TopAttackers, nobodyHurtIt, GameButton_More, hunt.GetTopAllianceTitanDamageList());
        ShowBest(ListView_TopAttackNum, nobodyAttacked, GameButton_MoreAtkNum, hunt.GetTopAllianceTitanAtkNumList());

        // A titan with a single star brings no zest.
        haveSerumObj.Active = titan.Star >= 2;
    }

    protected override void OnAwake()
    {
        // Connected here because SetData runs again at every refresh and would add one more
        // handler each time.
        GameButton_More.Clicked += () => OpenAbove(WindowType.Window_AllianceTitanDamageList);
        GameButton_MoreAtkNum.Clicked += () => OpenAbove(WindowType.Window_AllianceTitanAtkNumList);
        Button_Serum.Clicked += () => WindowManager.ShowWindow(WindowType.Window_TitanReward);
        GameButton_Attack.Clicked += () =>
        {
            if (TitanHunt.MayAttack()) TitanHunt.OpenFromPage(m_AllianceTitanInfo);
        };
    }

    /// <summary>
    /// Expects the attackers already sorted. With 3 rows, 2 attackers hide the last row and the
    /// button for more; 5 fill all rows and show it.
    /// </summary>
    private static void ShowBest(TitanAttackerRow[] rows, SceneObject nobody, GameButton more, List<AllianceTitanEvent> attackers)
    {
        foreach (var (index, row) in rows.Index())
        {
            row.SceneObject.Active = index < attackers.Count;
            if (index < attackers.Count) row.SetData(index, attackers[index]);
        }

        nobody.Active = attackers.Count == 0;
        more.SceneObject.Active = attackers.Count > rows.Length;
    }

    private static void OpenAbove(int window) => AllianceSideWindow.OpenFrom(WindowType.Window_Alliance, null, window, null);
}
