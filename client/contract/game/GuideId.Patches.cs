/*
 * Names the numbers that the tutorial works with, in two kinds: the targets that steps point at,
 * and the steps themselves. Both are plain integers, so the compiler does not notice when one kind
 * is passed for the other. Where a name ends in a long number it repeats the value, and the two
 * must be changed together. The lists have gaps, so code cannot count from one id to the next and
 * expect a constant for each.
 */
namespace Tessaroon.Client;

public static partial class GuideId
{
    /// <summary>
    /// Lies below the step ids listed here, the lowest of which is 20001, and also below some of
    /// the target ids, such as 10101.
    /// </summary>
    public const int GuideStartId = 10000;

    // What steps point at.
    public const int Guide_Grid1004 = 1004, Guide_Grid1006 = 1006, Guide_Grid1007 = 1007, Guide_Grid1008 = 1008, Guide_Grid1012 = 1012;
    /// <summary>
    /// These four are 100 plus the number in the name, so the third is 103.
    /// </summary>
    public const int Guide_BattleLevelInfo1 = 101, Guide_BattleLevelInfo2 = 102, Guide_BattleLevelInfo3 = 103;
    public const int Guide_BattleLevelInfo4 = 104;
    /// <summary>
    /// The first five are 10100 plus the number in the name, so the fourth is 10104.
    /// </summary>
    public const int Guide_ChapterLevelInfo1 = 10101, Guide_ChapterLevelInfo2 = 10102, Guide_ChapterLevelInfo3 = 10103;
    /// <summary>
    /// With two numbers in the name the pattern goes on by hundreds: 2_1 is 10201 and 2_3 is 10203.
    /// There is no constant for 10202.
    /// </summary>
    public const int Guide_ChapterLevelInfo4 = 10104, Guide_ChapterLevelInfo5 = 10105, Guide_ChapterLevelInfo2_1 = 10201;
    public const int Guide_ChapterLevelInfo2_3 = 10203;
    /// <summary>
    /// These values follow no common scheme, and Guide_Troop1 is as small as 2, so check a target
    /// by its constant and not by a range.
    /// </summary>
    public const int Guide_Special_1401 = 1401, Guide_BattleItemId = 601, Guide_Troop1 = 2;
    /// <summary>
    /// Cannot be derived from Guide_Troop1: the names count on by one, but the values go from 2 to
    /// 22101.
    /// </summary>
    public const int Guide_Troop2 = 22101;

    // Steps.
    public const int Guide_TOPUI = 100314, Guide_SUMMONUI = 100410, Guide_SchoolOld = 100411, Guide_BOTTOMUI = 100700;
    /// <summary>
    /// Guide_BOTTOMUI_Hero has the same value as Guide_BOTTOMUI, 100700. The two cannot be told
    /// apart at run time, and a switch with a case for each does not compile.
    /// </summary>
    public const int Guide_BOTTOMUI_Hero = 100700, Guide_BOTTOMUI_WorldMap = 101000, Guide_EmailInvite = 1001001;
    /// <summary>
    /// From here on, name and value agree digit for digit, and the ids rise to the end of the list.
    /// </summary>
    public const int Guide_20001 = 20001, Guide_20006 = 20006, Guide_20007 = 20007, Guide_30001 = 30001, Guide_30002 = 30002;
    public const int Guide_40001 = 40001, Guide_50002 = 50002, Guide_60001 = 60001, Guide_60007 = 60007, Guide_70002 = 70002;
    public const int Guide_90002 = 90002, Guide_100003 = 100003, Guide_100004 = 100004, Guide_100005 = 100005, Guide_100007 = 100007;
    public const int Guide_100012 = 100012, Guide_100013 = 100013, Guide_100014 = 100014, Guide_100021 = 100021, Guide_100031 = 100031;
    public const int Guide_100032 = 100032, Guide_100033 = 100033, Guide_100035 = 100035, Guide_120002 = 120002, Guide_120003 = 120003;
    public const int Guide_120004 = 120004, Guide_120005 = 120005, Guide_130002 = 130002, Guide_140001 = 140001, Guide_140003 = 140003;
    public const int Guide_150002 = 150002, Guide_160002 = 160002, Guide_160003 = 160003, Guide_160004 = 160004, Guide_160005 = 160005;
    public const int Guide_170001 = 170001, Guide_170002 = 170002, Guide_180001 = 180001, Guide_200001 = 200001, Guide_200003 = 200003;
    public const int Guide_200008 = 200008, Guide_200010 = 200010, Guide_210002 = 210002, Guide_220002 = 220002, Guide_220003 = 220003;
    public const int Guide_220004 = 220004, Guide_220005 = 220005, Guide_220006 = 220006, Guide_220012 = 220012, Guide_230001 = 230001;
    public const int Guide_250001 = 250001, Guide_250004 = 250004, Guide_260002 = 260002, Guide_270003 = 270003, Guide_270004 = 270004;
    /// <summary>
    /// One of the unbroken runs: 270003 to 270010 continues on the next line.
    /// </summary>
    public const int Guide_270005 = 270005, Guide_270006 = 270006, Guide_270007 = 270007, Guide_270008 = 270008, Guide_270009 = 270009;
    public const int Guide_270010 = 270010, Guide_290001 = 290001, Guide_290002 = 290002, Guide_290003 = 290003, Guide_290004 = 290004;
    public const int Guide_290005 = 290005, Guide_290006 = 290006, Guide_300001 = 300001, Guide_300005 = 300005, Guide_310001 = 310001;
    /// <summary>
    /// The run from 320001 skips 320007, which has no constant.
    /// </summary>
    public const int Guide_320001 = 320001, Guide_320002 = 320002, Guide_320003 = 320003, Guide_320004 = 320004, Guide_320005 = 320005;
    public const int Guide_320006 = 320006, Guide_320008 = 320008, Guide_330002 = 330002, Guide_330003 = 330003, Guide_330004 = 330004;
    public const int Guide_340003 = 340003, Guide_350001 = 350001, Guide_360001 = 360001, Guide_360002 = 360002, Guide_360003 = 360003;
    public const int Guide_360005 = 360005, Guide_370002 = 370002, Guide_370003 = 370003, Guide_370004 = 370004, Guide_380001 = 380001;
    public const int Guide_380005 = 380005, Guide_390002 = 390002, Guide_400003 = 400003, Guide_400004 = 400004, Guide_400005 = 400005;
    public const int Guide_400006 = 400006, Guide_400007 = 400007, Guide_400008 = 400008, Guide_400009 = 400009, Guide_400010 = 400010;
    /// <summary>
    /// Ids go from six digits to seven here, from 420005 to 1020001, so sort or compare them as
    /// numbers; as text, "1020001" comes before "420005".
    /// </summary>
    public const int Guide_420002 = 420002, Guide_420003 = 420003, Guide_420004 = 420004, Guide_420005 = 420005, Guide_1020001 = 1020001;
    public const int Guide_1020002 = 1020002, Guide_1020003 = 1020003, Guide_1020004 = 1020004, Guide_1030001 = 1030001;
    public const int Guide_1030002 = 1030002, Guide_1051001 = 1051001, Guide_1051002 = 1051002, Guide_1051003 = 1051003;
    public const int Guide_1051004 = 1051004, Guide_1051005 = 1051005, Guide_1051006 = 1051006, Guide_1051007 = 1051007;
    /// <summary>
    /// 1052003 has no constant, and neither has 1060003 below.
    /// </summary>
    public const int Guide_1051008 = 1051008, Guide_1052001 = 1052001, Guide_1052002 = 1052002, Guide_1052004 = 1052004;
    public const int Guide_1052005 = 1052005, Guide_1060001 = 1060001, Guide_1060002 = 1060002, Guide_1060004 = 1060004;
    public const int Guide_1060005 = 1060005, Guide_1070001 = 1070001, Guide_1070002 = 1070002, Guide_1070003 = 1070003;
    public const int Guide_1080001 = 1080001, Guide_1080002 = 1080002, Guide_1090005 = 1090005, Guide_1110001 = 1110001;
    public const int Guide_1110002 = 1110002, Guide_1110003 = 1110003, Guide_1110004 = 1110004, Guide_1110005 = 1110005;
    public const int Guide_1120001 = 1120001, Guide_1120002 = 1120002, Guide_1120003 = 1120003, Guide_1120004 = 1120004;
    public const int Guide_1130001 = 1130001, Guide_1140001 = 1140001, Guide_1150001 = 1150001, Guide_1160001 = 1160001;
    /// <summary>
    /// The last group starts at 2000001, and its ids mostly go up by tens instead of ones.
    /// </summary>
    public const int Guide_1160002 = 1160002, Guide_1170001 = 1170001, Guide_2000001 = 2000001, Guide_2000011 = 2000011;
    public const int Guide_2000031 = 2000031, Guide_2000041 = 2000041, Guide_2000051 = 2000051, Guide_2000052 = 2000052;
}
