using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Finds the game's classes by the values that they are tied to.</summary>
public static class ClassTargetEnumValueHelper
{
    public enum TestEnumType
    {
        None = 0,
        One = 1,
        Two = 2,
    }

    /// <summary>Throws if two classes name one value.</summary>
    public static Dictionary<Enum, Type> GetTargetEnumClassType<T>() where T : ClassTargetEnumValueAttribute =>
        typeof(ClassTargetEnumValueHelper).Assembly.GetTypes()
            .Where(type => type.IsDefined(typeof(T), inherit: false))
            .ToDictionary(type => type.GetCustomAttributes<T>(inherit: false).First().TargetEnumValue!);

    /// <summary>Shows how an attribute for one enumeration is made.</summary>
    public sealed class ClassTestTypeAttribute : ClassTargetEnumValueAttribute
    {
        public ClassTestTypeAttribute(TestEnumType value) => setEnum(value);
    }

    [ClassTestType(TestEnumType.One)]
    public sealed class TestClass;
}
