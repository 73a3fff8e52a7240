/*
 * Holds activity names as string constants, each equal to its own identifier, so that code can
 * refer to them without repeating literals.
 */
namespace Tessaroon.Client;

/// <summary>The names under which a server may know its activities.</summary>
public static class ActivityNames
{
    /// <summary>
    /// Here nameof yields the identifier as text, so jingjichang holds "jingjichang". Renaming a
    /// constant therefore also changes the string that is compared with outside data. As these are
    /// constants, their values are copied into assemblies that use them, which must be rebuilt
    /// after a change.
    /// </summary>
    public const string baowuqianghua = nameof(baowuqianghua);
    public const string jianzhushengji = nameof(jianzhushengji);
    public const string jingjichang = nameof(jingjichang);
    public const string lueduo = nameof(lueduo);
    public const string shengji = nameof(shengji);
    public const string shengxing = nameof(shengxing);
    public const string shenmishangdian = nameof(shenmishangdian);
    public const string shibingshengji = nameof(shibingshengji);
    public const string shiyongzhanfa = nameof(shiyongzhanfa);
    public const string shoujinbi = nameof(shoujinbi);
    public const string shouliangshi = nameof(shouliangshi);
    public const string tansuo = nameof(tansuo);
    public const string tili = nameof(tili);
    public const string wujiangshengji = nameof(wujiangshengji);
    public const string xiaochuzhangaiwu = nameof(xiaochuzhangaiwu);
    public const string xiaohaohunyu = nameof(xiaohaohunyu);
    public const string xiaohaozuanshi = nameof(xiaohaozuanshi);
    public const string xuanshangrenwu = nameof(xuanshangrenwu);
    public const string yongbingzhaomu = nameof(yongbingzhaomu);
    public const string zhaomu = nameof(zhaomu);
}
