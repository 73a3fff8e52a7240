namespace Tessaroon.Client;

/// <summary>Marks a method of a <see cref="MessageHandler"/> as the one for the message that is its only parameter.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ReceivesAttribute : Attribute;
