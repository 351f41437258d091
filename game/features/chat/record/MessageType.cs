namespace Duzoru.View.Chat;

/// <summary>A free text, a fixed phrase, or the text that stands for a stamp.</summary>
public enum MessageType { Message = 0, Fixed = 1, Stamp = 2 }
